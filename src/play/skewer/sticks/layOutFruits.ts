import type { KitchenFruit } from '../../../api/KitchenInfo';
import type { Point } from '../../../platform/contract';

/** A stick's centre, its length and its lean in degrees, clockwise from upright. */
export interface StickPose {
  x: number;
  y: number;
  height: number;
  degree: number;
}

/**
 * Where a fruit is: `top` measured along the stick from its upper end, `x` and `y` its centre on
 * the stage. The picked values are those of the stick in the hand, which is drawn larger.
 */
export interface FruitInfo {
  fruit: KitchenFruit;
  index: number;
  height: number;
  width: number;
  top: number;
  overlapAmount: number;
  x: number;
  y: number;
  pickedHeight: number;
  pickedWidth: number;
  pickedTop: number;
  pickedOverlapAmount: number;
  pickedX: number;
  pickedY: number;
}

export const PICKED_SCALE = 1.1;
const OVERLAP = 0.25;

/** Lines the fruits up from the tip down; the first one's centre lies on the stick's end. */
export const layOutFruits = (fruits: readonly KitchenFruit[], stickHeight: number): FruitInfo[] => {
  let bottom = 0;
  return fruits.map((fruit, index) => {
    const height = (fruit.size / 1000) * stickHeight * 1.5;
    const width = (height * fruit.width) / fruit.height;
    const overlapAmount = index === 0 ? 0 : OVERLAP * height;
    const top = index === 0 ? -height / 2 : bottom - overlapAmount;
    bottom = top + height;
    return {
      fruit,
      index,
      height,
      width,
      top,
      overlapAmount,
      x: 0,
      y: 0,
      pickedHeight: PICKED_SCALE * height,
      pickedWidth: PICKED_SCALE * width,
      pickedTop: PICKED_SCALE * top,
      pickedOverlapAmount: PICKED_SCALE * overlapAmount,
      pickedX: 0,
      pickedY: 0,
    };
  });
};

/** Brings the centres on the stage up to date with where the stick is and how it leans. */
export const moveFruits = (fruits: readonly FruitInfo[], stick: StickPose): void => {
  const lean = (stick.degree * Math.PI) / 180;
  for (const fruit of fruits) {
    const reach = stick.height / 2 - (fruit.top + fruit.height / 2);
    fruit.x = stick.x + reach * Math.sin(lean);
    fruit.y = stick.y - reach * Math.cos(lean);
    fruit.pickedX = stick.x + PICKED_SCALE * reach * Math.sin(lean);
    fruit.pickedY = stick.y - PICKED_SCALE * reach * Math.cos(lean);
  }
};

/** How much of the upper end of a stick in the hand has gone past a point that it leads to. */
export const lengthBeyond = ({ x, y, height, degree }: StickPose, point: Point): number => {
  const lean = (degree * Math.PI) / 180;
  const reach = (point.x - x) * Math.sin(lean) - (point.y - y) * Math.cos(lean);
  return height / 2 - reach / PICKED_SCALE;
};
