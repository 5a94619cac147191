import { MISSION_TYPE } from '../../src/api/enums';
import type { UserMission } from '../../src/api/records';
import type { Call } from '../core/area';
import { pick } from '../core/chance';
import { earnMoney, type Player } from '../core/player';
import { fill, inSentence, translations, wordsFor } from '../core/words';
import { fruits } from '../kitchen/fruits';
import { ownsFruit } from '../kitchen/kitchen';
import { noteDone } from '../quest/progress';
import { currentShow, isPayable, showOf } from './showOf';
import { wishers, wishes } from './wishes';

const CHANCE = 0.9;
const SPECIAL_CHANCE = 0.2;

/** Dearer fruits make better missions. */
const rewardFor = (price: number, special: boolean) =>
  (special ? 800 : 300) + Math.min(200, Math.floor(price / 500) * 50);

/** The first show always has one. */
export const drawMission = (player: Player, random: () => number): UserMission | null => {
  const show = showOf(player);
  show.mission = null;
  if (show.missions > 0 && random() >= CHANCE) return null;

  const special = random() < SPECIAL_CHANCE;
  const suitable = wishes.filter((wish) => (wish.special ?? false) === special);
  const wish = pick(suitable, random);
  const owned = fruits.filter((fruit) => ownsFruit(player, fruit));
  const fruit = pick(owned, random);
  const wisher = pick(wishers, random);
  const description = fill(wish.text, 'fruit', inSentence(fruit.name));
  const reward = rewardFor(fruit.price, special);

  show.missions += 1;
  show.mission = { id: show.missions, wish: wishes.indexOf(wish), fruit: fruit.id, reward };
  return {
    id: show.missions,
    type: special ? MISSION_TYPE.SPECIAL : MISSION_TYPE.DEFAULT,
    nickname: wisher.en,
    description: description.en,
    rewardAmount: reward,
    missionTranslations: translations(description, 'description').map((translation) => ({
      ...translation,
      nickname: wordsFor(wisher, translation.languageCode),
    })),
  };
};

/** What was paid: 0 when the wish wasn't granted, and for a second one in the same show. */
export const claimMission = (
  { player, now }: Pick<Call<unknown>, 'player' | 'now'>,
  id: number,
  skewer: readonly number[],
): number => {
  const { mission } = showOf(player);
  if (mission?.id !== id) return 0;
  if (!wishes[mission.wish]?.isGranted(skewer, mission.fruit)) return 0;
  const show = currentShow(player);
  if (show.isMissionPaid || !isPayable(player, show, now)) return 0;
  show.isMissionPaid = true;
  showOf(player).mission = null;
  earnMoney(player, mission.reward);
  noteDone(player, 'glacette', 'mission');
  return mission.reward;
};
