import type { GrillFood } from '../../../api/GrillFood';
import type { GrillInfo } from '../../../api/GrillInfo';
import type { Size } from '../../../platform/contract';
import { foodSize } from '../../../play/grill/threadFoods';
import { TableFoodEntity } from '../../../play/table/TableFoodEntity';
import { STICK_HEIGHT } from '../GrillSceneConstants';
import { toEdible } from './toEdible';

/** It has to come nearer to the mouth than what is held in a hand. */
const WAY = {
  takes: 'food',
  isBoxed: false,
  leavesLastPicture: false,
  bite: 'by faces',
  reach: 0.1,
} as const;

/** A food that is eaten off its stick. `x` and `y` lie on the stick. */
export class SkeweredFood extends TableFoodEntity {
  readonly size: Size;
  /** Of its lower edge, from the stick's lower end. */
  bottom = 0;

  constructor(
    index: number,
    readonly grillFood: GrillFood,
    motions: GrillInfo['grillFoodPetMotions'],
  ) {
    const size = foodSize(grillFood, STICK_HEIGHT);
    super(index, toEdible(grillFood, motions), WAY, { x: 0, y: 0, size });
    this.size = size;
  }

  override get picture(): string | null {
    return this.isEaten ? null : this.pickedPicture;
  }
}
