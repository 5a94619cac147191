import type { Placement, Size } from '../../../platform/contract';
import { foodSize, type Threadable } from '../../grill/threadFoods';
import type { EdibleFood } from '../../table/EdibleFood';
import { TableFoodEntity } from '../../table/TableFoodEntity';
import { STICK } from './HeldStick';

/** It has to come nearer to the mouth than what is held in a hand. */
const WAY = {
  takes: 'food',
  isBoxed: false,
  leavesLastPicture: false,
  bite: 'by faces',
  isGivenUp: true,
  reach: 0.1,
} as const;

/** A food that is eaten off its stick. `x` and `y` lie on the stick. */
export class SkeweredFood extends TableFoodEntity {
  readonly size: Size;
  /** Of its lower edge, from the stick's lower end. */
  bottom = 0;

  constructor(
    index: number,
    /** As it was threaded. */
    readonly threaded: Threadable,
    food: EdibleFood,
  ) {
    const size = foodSize(threaded, STICK.height);
    super(index, food, WAY, { x: 0, y: 0, size });
    this.size = size;
  }

  override get picture(): string | null {
    return this.pickedPicture;
  }

  override get place(): Placement {
    return { ...super.place, opacity: this.isEaten ? 0 : 1 };
  }
}
