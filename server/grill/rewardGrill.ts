import { Type } from 'typebox';
import { ROULETTE_PAYS } from '../../src/api/pay';
import { report } from '../core/area';
import { finishShow, MULTIPLIERS, payRoulette } from '../core/shows';
import { levels } from './levels';
import { grillOf, isPlace, pointsBetween } from './progress';

/** More points than three full sticks of special foods can be worth. */
const MOST_POINTS = 250;

/** Pays the show, and lets the level rise as far as one show can fill it. */
export const rewardGrill = report(
  '/rewardGrill',
  {
    rouletteResult: Type.Enum(MULTIPLIERS),
    acquiredGrillLevelIds: Type.Array(Type.Integer(), { maxItems: levels.length }),
    currentGauge: Type.Integer({ minimum: 0 }),
    isLevelUp: Type.Boolean(),
    isMaxLevel: Type.Boolean(),
    isFinalLevelUnlockedInFrontEnd: Type.Boolean(),
    currentGrillLevelId: Type.Integer(),
  },
  ({ player, input, now }) => {
    if (!finishShow(player, 'grill', now)) return { result: false };
    const mine = grillOf(player);
    const reached = {
      level: input.acquiredGrillLevelIds.at(-1) ?? input.currentGrillLevelId,
      gauge: input.currentGauge,
    };
    const way = pointsBetween(mine, reached);
    if (isPlace(reached) && way >= 0 && way <= MOST_POINTS) Object.assign(mine, reached);
    return { result: payRoulette(player, input.rouletteResult, ROULETTE_PAYS.grill) };
  },
);
