import { Type } from 'typebox';
import { LunchMenuType } from '../../src/api/enums';
import type { LunchMenuRecord } from '../../src/api/LunchMenu';
import { report } from '../core/area';
import { earnMoney } from '../core/player';
import { finishShow } from '../core/shows';
import { noteDone } from '../quest/progress';
import { christmasSchool, plainIds } from './christmas';
import { levelOf } from './levels';
import { lunchOf, menuLevels } from './progress';
import { school } from './school';

const menus = new Map(
  [school, christmasSchool]
    .flatMap(({ lunchStands }) => lunchStands)
    .flatMap(({ lunchMenus }) => lunchMenus)
    .map((menu) => [menu.id, menu]),
);

/** The places of a rainbow tray. */
const MOST = 9;

type Progress = Pick<ReturnType<typeof lunchOf>, 'level' | 'gauge'>;

interface Eaten {
  menu: LunchMenuRecord;
  /** How much of it: no more than there was. */
  stages: number;
}

const isOpen = ({ lunchMenuLevelId }: LunchMenuRecord, { level, gauge }: Progress) =>
  lunchMenuLevelId < level || (lunchMenuLevelId === level && gauge >= levelOf(level).maxGauge);

const payFor = ({ menu: { type, rewardAmount }, stages }: Eaten) =>
  rewardAmount * (type === LunchMenuType.Rainbow ? 1 : stages);

/** The most points that these bites can have been worth. */
const pointsOf = (eaten: readonly Eaten[], level: number, isRainbow: boolean) => {
  const { rainbowGaugeAmountMultiplier: amount = 1, rainbowGaugeRangeMultiplier: range = 1 } =
    isRainbow ? levelOf(level) : {};
  return eaten.reduce(
    (sum, { menu, stages }) => sum + stages * (menu.gaugeAmount * amount + menu.gaugeRange * range),
    0,
  );
};

/** How many points lie between two places in the levels. Less than none when the way leads back. */
const between = (from: Progress, to: Progress) =>
  menuLevels
    .filter(({ level }) => level >= from.level && level < to.level)
    .reduce((sum, { maxGauge }) => sum + maxGauge, to.gauge - from.gauge) -
  (to.level < from.level ? Number.POSITIVE_INFINITY : 0);

/** Pays what was eaten, and lets the level rise as far as that can have filled it. */
export const endLunch = report(
  '/endLunch',
  {
    currentGauge: Type.Integer({ minimum: 0 }),
    isLevelUp: Type.Boolean(),
    isMaxLevel: Type.Boolean(),
    currentLunchMenuLevelId: Type.Integer(),
    nextLunchMenuLevelId: Type.Integer(),
    lunchMenuIds: Type.Array(Type.Integer(), { maxItems: MOST }),
    numOfEatings: Type.Array(Type.Integer({ minimum: 0 }), { maxItems: MOST }),
  },
  ({ player, input, now }) => {
    const mine = lunchOf(player);
    const eaten = input.lunchMenuIds.flatMap((id, place): Eaten[] => {
      const menu = menus.get(id);
      if (!menu || !isOpen(menu, mine)) return [];
      const pictures = menu.lunchFoods[0]?.foodBoxImage.split(',') ?? [];
      return [{ menu, stages: Math.min(input.numOfEatings[place] ?? 0, pictures.length - 1) }];
    });
    if (eaten.length === 0 || !finishShow(player, 'lunch', now)) return { result: 0 };

    const reached = { level: input.nextLunchMenuLevelId, gauge: input.currentGauge };
    const isLevel = menuLevels.some(
      ({ id, maxGauge }) => id === reached.level && reached.gauge <= maxGauge,
    );
    const way = between(mine, reached);
    const isRainbow = input.lunchMenuIds.length === MOST;
    if (isLevel && way >= 0 && way <= pointsOf(eaten, mine.level, isRainbow)) {
      Object.assign(mine, reached);
    }

    const result = eaten.reduce((sum, one) => sum + payFor(one), 0);
    earnMoney(player, result);
    const ids = eaten.map(({ menu }) => plainIds.get(menu.id) ?? menu.id);
    noteDone(player, 'lunchTray', 'play', ids);
    noteDone(player, 'lunchTray', 'food', ids);
    return { result };
  },
);
