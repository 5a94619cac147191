import type { UserInfoAnswer } from '../../src/api/records';
import type { Player } from '../core/player';
import { lookOf } from '../decor/wardrobe';
import { LAST_OPENING } from '../home/openingDays';
import { fruits } from '../kitchen/fruits';

/** Shows of a day: one on the first, and two while new games open, so that nobody waits long for them. */
const stepsOf = (day: number) => (day < LAST_OPENING ? Math.min(day, 2) : 3);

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
    // In old saves a third show may be due.
    stage: {
      displayName: `Day ${player.day}`,
      maxStep: Math.max(stepsOf(player.day), player.step + 1),
    },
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
