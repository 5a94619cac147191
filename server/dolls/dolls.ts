import { Type } from 'typebox';
import { canPay, endPlay, openPlay } from '../arcade/plays';
import { type Area, get, report } from '../core/area';
import { earnMoney } from '../core/player';
import { refuse } from '../core/refuse';
import { noteDone } from '../quest/progress';
import { categorizeGameInfo } from './record';

const { categorizeGame, bonusThreshold } = categorizeGameInfo;

/** The money of the golden dolls is in the amount, where they came, and the roulette leaves it alone. */
const isLawful = (amount: number, points: number) => {
  const { basicPopBonus, pointsPopBonus, poppingTimePopBonus } = categorizeGame;
  const reward = basicPopBonus + (points >= bonusThreshold ? pointsPopBonus : 0);
  return canPay(amount, [reward]) || canPay(amount - poppingTimePopBonus, [reward]);
};

export const dolls: Area = {
  path: '/categorizeGame',
  routes: [
    get('/gameInfo', {}, ({ player }) => {
      openPlay(player, 'categorizeGame');
      return { categorizeGameInfo };
    }),

    report(
      '/endGame',
      { rewardAmount: Type.Integer(), totalPoints: Type.Integer({ minimum: 0 }) },
      ({ player, input, now }) => {
        if (!isLawful(input.rewardAmount, input.totalPoints)) return refuse(400, 'No such reward');
        if (!endPlay(player, 'categorizeGame', now)) return { isValid: false };
        earnMoney(player, input.rewardAmount);
        noteDone(player, 'miniGame', 'play');
        return {};
      },
    ),
  ],
};
