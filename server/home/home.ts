import { Type } from 'typebox';
import { RouletteRewardType } from '../../src/api/enums';
import type { FloatingAdInfo } from '../../src/api/records';
import { type Area, report } from '../core/area';
import type { Player } from '../core/player';
import { refuse } from '../core/refuse';
import { today } from '../core/today';
import { giftPicture, give } from '../presents/give';
import { wheel } from './wheel';

/** The empty text when the player has turned it often enough today. */
export const wheelFor = (player: Player, now: number): FloatingAdInfo | '' => {
  const { sections, spinsPerDay, ...offer } = wheel;
  return today(player, now).times('wheel') < spinsPerDay ? offer : '';
};

export const home: Area = {
  path: '/home',
  routes: [
    report(
      '/receiveRouletteReward',
      { rouletteId: Type.Integer() },
      ({ player, input, now, random }) => {
        if (input.rouletteId !== wheel.id) return refuse(404, 'No such wheel');
        if (!wheelFor(player, now)) return refuse(429, 'Enough for today');
        today(player, now).count('wheel');
        const section = Math.floor(random() * wheel.sections.length);
        const gift = wheel.sections[section];
        if (!gift) throw new Error('A wheel without sections');
        give(player, gift, now);
        return {
          selectedSectionNumber: section + 1,
          rewardType: RouletteRewardType[gift.kind === 'money' ? 'COIN' : 'GEM'],
          amount: gift.amount,
          imagePath: giftPicture(gift),
        };
      },
    ),
  ],
};
