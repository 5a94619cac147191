import { LunchMenuType } from '../../../api/enums';
import type { FilledTray, LunchTrayFood } from '../../../api/LunchInfo';
import type { LunchMenuLevel, LunchMenuRecord } from '../../../api/LunchMenu';
import { SCREEN_HEIGHT as H, SCREEN_WIDTH as W } from '../../../kit/layout';
import { listOf } from '../../../play/table/EdibleFood';
import { EATING_WAYS } from '../../../play/table/eatingWays';
import { sizeOf, type TablePlace } from '../../../play/table/TableFoodEntity';
import type { ShowFood } from '../../../play/table/useShowTable';
import { type TrayPlace, trayPlaceOf } from '../tray';

export const TRAY: TrayPlace = { middle: W / 2, top: 0.57 * H, unit: H };

const DRINK = 5;

/** Where drinks and treats stand: the middle and the lower edge. */
const STANDS = [
  { x: W / 2 + 0.12 * H, bottom: 0.53 * H },
  { x: W / 2 - 0.105 * H, bottom: 0.7 * H },
  { x: W / 2 + 0.105 * H, bottom: 0.7 * H },
  { x: W / 2, bottom: 0.8 * H },
];

/** All that is eaten, by its place: the tray, the drink, and the treats of a rainbow tray. */
export const flattenTray = ({ lunchTrayFoods, rainbowFoods = [] }: FilledTray) => [
  ...lunchTrayFoods.flat(),
  ...rainbowFoods,
];

export const isTreat = ({ type }: LunchMenuRecord) => type === LunchMenuType.Rainbow;

/** Drinks out of a pack and treats have to be opened first. */
export const isPacked = (menu: LunchMenuRecord) =>
  isTreat(menu) || menu.type === LunchMenuType.Beverage_Package;

/** How far it can be eaten. The server counts it, too. */
export const lastStageOf = ({ eatingType, pickedImage, foodBoxImage }: LunchTrayFood) =>
  Math.max(
    0,
    listOf(EATING_WAYS[eatingType]?.isBoxed === false ? pickedImage : foodBoxImage).length - 1,
  );

const payOf = (food: LunchTrayFood) =>
  food.lunchMenu.rewardAmount * (isTreat(food.lunchMenu) ? 1 : lastStageOf(food));

export const toShowFood = (food: LunchTrayFood): ShowFood => ({
  ...food,
  rewardAmount: payOf(food),
  afterEatingEffect: food.lunchMenu.afterEatingEffect,
});

export const placeOf = (food: LunchTrayFood, index: number): TablePlace => {
  const onTray = trayPlaceOf(food, index, TRAY);
  if (onTray) return onTray;
  const { x, bottom } = STANDS[index - DRINK] ?? { x: W / 2, bottom: 0.8 * H };
  const isBoxed = EATING_WAYS[food.eatingType]?.isBoxed ?? true;
  const size = isBoxed
    ? sizeOf(food.boxSize, food.boxWidth, food.boxHeight)
    : sizeOf(food.pickedSize, food.pickedWidth, food.pickedHeight);
  return { x, y: bottom - size.height / 2, size };
};

/** What a bite adds to the gauge. A rainbow tray fills it faster. */
export const drawPoints = (
  { gaugeAmount, gaugeRange }: LunchMenuRecord,
  level: LunchMenuLevel,
  isRainbow: boolean,
): number => {
  const { rainbowGaugeAmountMultiplier: amount = 1, rainbowGaugeRangeMultiplier: range = 1 } =
    isRainbow ? level : {};
  const least = Math.floor(gaugeAmount * amount);
  return least + Math.floor(Math.random() * (Math.floor(gaugeRange * range) + 1));
};
