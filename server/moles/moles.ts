import { Type } from 'typebox';
import { canPay, endPlay, openPlay } from '../arcade/plays';
import { type Area, get, report } from '../core/area';
import { earnMoney } from '../core/player';
import { refuse } from '../core/refuse';
import { noteDone } from '../quest/progress';
import { moleGameInfo } from './record';

const { moleGame, difficultyInfo } = moleGameInfo;

/** What a game with so many points may be worth before the roulette, by the coins that were caught. */
const rewardsFor = (points: number): number[] => {
  const { catchPopBonus, basicPopBonus } = moleGame;
  const { maxCatchPopBonus, bonusThreshold, pointMoneyBonus } = difficultyInfo;
  const bonus = points >= bonusThreshold ? pointMoneyBonus : 0;
  return Array.from(
    { length: Math.ceil(maxCatchPopBonus / catchPopBonus) + 1 },
    (_, coins) => Math.max(basicPopBonus, coins * catchPopBonus) + bonus,
  );
};

export const moles: Area = {
  path: '/moleGame',
  routes: [
    get('/info', {}, ({ player }) => {
      openPlay(player, 'moleGame');
      return { moleGameInfo, poppingTimeProb: 0.25 };
    }),

    // The money of the bonus stage isn't in the amount.
    report(
      '/end',
      {
        isPoppingTime: Type.Boolean(),
        moneyAmount: Type.Integer(),
        pointAmount: Type.Integer({ minimum: 0 }),
      },
      ({ player, input, now }) => {
        const { isPoppingTime, moneyAmount, pointAmount } = input;
        if (!canPay(moneyAmount, rewardsFor(pointAmount))) return refuse(400, 'No such reward');
        if (!endPlay(player, 'moleGame', now)) return { isValid: false };
        earnMoney(player, moneyAmount + (isPoppingTime ? moleGame.poppingTimePopBonus : 0));
        noteDone(player, 'miniGame', 'play');
        return {};
      },
    ),
  ],
};
