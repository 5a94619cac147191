import type { CategorizeGameInfo } from '../../api/CategorizeGameAPI';

/** What a game pays: always, for a high score, and for the golden dolls. The roulette multiplies the first two. */
export const rewardOf = (
  { categorizeGame, bonusThreshold }: CategorizeGameInfo,
  points: number,
  isPoppingTime: boolean,
) => ({
  basic: categorizeGame.basicPopBonus,
  bonus: points >= bonusThreshold ? categorizeGame.pointsPopBonus : 0,
  golden: isPoppingTime ? categorizeGame.poppingTimePopBonus : 0,
});
