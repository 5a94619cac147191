import type { UserInfoAnswer } from '../../src/api/records';
import type { Player } from '../core/player';
import { lookOf } from '../decor/wardrobe';
import { fruits } from '../kitchen/fruits';

/** Shows of a day: one on the first day, two on the second, three from then on. */
const stepsOf = (day: number) => Math.min(day, 3);

const fruitsFrom = (day: number) =>
  fruits
    .filter((fruit) => fruit.day === day)
    .map(({ picture }) => `/content/foods/fruit-${picture}.webp`);

/** The player as the client knows them: `UserInfo`. */
export const userRecord = (player: Player): UserInfoAnswer['userInfo'] => ({
  uid: player.uid,
  languageId: player.languageId,
  userType: player.userType,
  userCoin: { amount: player.money, gemAmount: player.gems },
  userStage: {
    stageId: player.day,
    currentStep: player.step,
    stage: { displayName: `Day ${player.day}`, maxStep: stepsOf(player.day) },
    newFruits: {
      [player.day]: fruitsFrom(player.day),
      [player.day + 1]: fruitsFrom(player.day + 1),
    },
  },
  ...lookOf(player),
  userProfile: player.profile,
});

/** A show has ended: the next step, or the next day. */
export const goOn = (player: Player) => {
  player.step += 1;
  if (player.step < stepsOf(player.day)) return;
  player.day += 1;
  player.step = 0;
};
