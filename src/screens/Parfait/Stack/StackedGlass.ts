import { ParfaitFoodType } from '../../../api/enums';
import type { ParfaitContainer, ParfaitFood } from '../../../api/ParfaitFood';
import type { ViewHandle } from '../../../engine/GameObject';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import type { Point } from '../../../platform/contract';
import type { Drop, Target } from '../../../play/counter/Counter';
import { LiftedTarget } from '../../../play/counter/LiftedTarget';
import { type Box, placeUnder } from '../../../play/counter/placeUnder';
import { STACKED } from '../glass/geometry';

const TOP = 0.95 * SCREEN_HEIGHT - STACKED.height;
const ENTRANCE = 700;

const FLOORS = [
  ParfaitFoodType.StackFloor1,
  ParfaitFoodType.StackFloor2,
  ParfaitFoodType.StackFloor3,
];

interface StackHandle extends ViewHandle {
  layer(foods: readonly ParfaitFood[]): void;
}

/** The empty glass, which gets three layers from below. */
export class StackedGlass
  extends LiftedTarget<StackHandle>
  implements Target<ParfaitContainer, ParfaitFood>
{
  private foods: readonly ParfaitFood[] = [];

  constructor(private readonly onFull: (foods: ParfaitFood[]) => void) {
    super({ ...STACKED, top: TOP, entrance: ENTRANCE });
  }

  get firstGoal(): Point | null {
    const { x, y, width, height } = this.restingBox;
    return this.foods.length > 0 ? null : { x: x + width / 2, y: y + 0.25 * height };
  }

  /** The same ingredient looks different on each floor. */
  ask({ parfaitFoods }: ParfaitContainer, held: Box): ParfaitFood | null {
    if (!placeUnder([this.box], held)) return null;
    return parfaitFoods.find(({ type }) => type === FLOORS[this.foods.length]) ?? null;
  }

  hint() {}

  take(food: ParfaitFood): Drop {
    this.foods = [...this.foods, food];
    this.cmpRef?.layer(this.foods);
    if (this.foods.length === FLOORS.length) this.onFull([...this.foods]);
    return 'taken';
  }
}
