import { Type } from 'typebox';
import { RecapAwardType } from '../../src/api/enums';
import type { AwardName, RecapAwardResult } from '../../src/api/RecapAPI';
import { type Area, post } from '../core/area';
import type { Player } from '../core/player';
import { playsOfYear } from '../core/shows';
import { translations, type Words } from '../core/words';
import { findDecor } from '../decor/wardrobe';
import { givePresent } from '../shop/shelf';
import { type Award, awards } from './awards';
import { galaChat } from './galaChat';

interface Place {
  award: Award;
  plays: number;
  /** No two are alike. Below 1 for a game that was never played. */
  weightedValue: number;
}

/**
 * The games from the most played to the least. Each player has a lucky order of their own, which decides
 * between equals: it stays, or whoever asks again would have another winner.
 */
export const placesOf = (player: Player, now: number): Place[] => {
  const finished = playsOfYear(player, now);
  return awards
    .map((award, i) => {
      const plays = finished[award.game] ?? 0;
      const luck = (1 + ((i + player.uid) % awards.length)) / (1 + awards.length);
      return { award, plays, weightedValue: plays + luck };
    })
    .sort((a, b) => b.weightedValue - a.weightedValue);
};

/**
 * Among how few of all streamers so many shows bring one, in percent: 47.5 after the first, 13.5 after
 * fifty. Estimated, so that nobody's place falls while others play.
 */
const topPercentile = (plays: number): number =>
  Math.max(0.5, Math.round(100 / (1 + plays / 19)) / 2);

const nameOf = ({ outfit }: Award): Words => findDecor('character', outfit)?.name ?? { en: '' };

const called = (award: Award): AwardName => {
  const name = nameOf(award);
  const descriptions = translations(award.description, 'description');
  return {
    name: name.en,
    description: award.description.en,
    recapAwardTranslations: translations(name, 'name').map((translation, i) => ({
      ...translation,
      description: descriptions[i]?.description ?? award.description.en,
    })),
  };
};

export const recap: Area = {
  path: '/recap',
  routes: [
    post(
      '/award',
      { languageCode: Type.String({ maxLength: 8 }) },
      ({ player, now, random }): RecapAwardResult => {
        const places = placesOf(player, now);
        const [first, second] = places;
        const last = places.at(-1);
        if (!first?.plays || !second || !last) return {};
        const { award, plays } = first;
        const isNew = givePresent(player, 'character', award.outfit, now);
        return {
          userRecapAward: {
            recapAwardId: award.outfit,
            topPercentile: topPercentile(plays),
            playCount: plays,
            recapAward: {
              ...called(award),
              awardType: RecapAwardType[award.type],
              badgeImagePath: award.badge,
              character: {
                name: nameOf(award).en,
                normalImage: findDecor('character', award.outfit)?.imagePath ?? '',
                characterTranslations: translations(nameOf(award), 'name'),
              },
              bestRecapAward: called(second.award),
              worstRecapAward: called(last.award),
            },
          },
          weightedPlayCounts: awards.flatMap(({ type }) =>
            places
              .filter((place) => place.award.type === type)
              .map(({ weightedValue }) => ({ awardType: RecapAwardType[type], weightedValue })),
          ),
          chatTypes: galaChat(
            places.map((place) => place.award),
            random,
          ),
          characterRewarded: !isNew,
        };
      },
    ),
  ],
};
