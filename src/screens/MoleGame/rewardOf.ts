import { MoleGameAPI, type MoleGameInfo } from '../../api/MoleGameAPI';

/** What a game is worth, before the roulette. */
export interface Score {
  moleGameInfo: MoleGameInfo;
  /** The points, and the money of the caught coins. */
  pointAmount: number;
  moneyAmount: number;
}

/** The coins, but never less than the basic amount, and what a high score adds. */
export const rewardOf = ({ moleGameInfo, pointAmount, moneyAmount }: Score) => {
  const { moleGame, difficultyInfo } = moleGameInfo;
  const hasBonus = pointAmount >= difficultyInfo.bonusThreshold;
  return {
    basic: Math.max(moneyAmount, moleGame.basicPopBonus),
    bonus: hasBonus ? difficultyInfo.pointMoneyBonus : 0,
    hasBonus,
  };
};

/** Of a game whose result was skipped. */
export const reportOf = (score: Score, isPoppingTime: boolean) => {
  const { basic, bonus } = rewardOf(score);
  const { pointAmount } = score;
  return MoleGameAPI.endMoleGame({ isPoppingTime, moneyAmount: basic + bonus, pointAmount });
};
