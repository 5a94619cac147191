import { GameObject } from '../../../engine/GameObject';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';
import type { Placement } from '../../../platform/contract';
import { COUNTER_TOP, LASER } from './tillLayout';

enum PackageFoodStatus {
  /** On the counter. */
  UnPicked = 'UnPicked',
  Picked = 'Picked',
  /** Caught by the laser: the finger has nothing more to say. */
  Scanning = 'Scanning',
  Done = 'Done',
}

const { UnPicked, Picked, Scanning, Done } = PackageFoodStatus;

/** What a till sees of a food. */
export interface PackedFood {
  packageImage: string;
  packageSize: number;
  packageWidth: number;
  packageHeight: number;
}

const SLOTS = 5;
const APART = 0.05 * SCREEN_HEIGHT;
/** It rides above the finger. */
const LIFT = 0.07 * SCREEN_HEIGHT;
const HELD_LAYER = 105;

/** A package that waits on the counter, and is drawn over the laser. */
export class PackageFoodEntity extends GameObject {
  status = UnPicked;
  /** Whoever was touched last lies on top. */
  private static top = SLOTS;
  private layer: number;
  private readonly rest: { x: number; y: number };

  constructor(
    readonly packageFoodIdx: number,
    readonly food: PackedFood,
  ) {
    const height = (SCREEN_HEIGHT * food.packageSize) / 1000;
    super(0, 0, (height * food.packageWidth) / food.packageHeight, height);
    const slot = packageFoodIdx < SLOTS ? packageFoodIdx : 0;
    const scatter = (0.04 * Math.random() - 0.02) * SCREEN_HEIGHT;
    this.rest = {
      x: SCREEN_WIDTH / 2 + (slot - 2) * APART,
      y: COUNTER_TOP + 0.05 * SCREEN_HEIGHT + height / 2 + scatter,
    };
    this.layer = 1 + Math.floor(SLOTS * Math.random());
    Object.assign(this, this.rest);
  }

  override get place(): Placement {
    return { ...super.place, zIndex: this.status === UnPicked ? this.layer : HELD_LAYER };
  }

  pickFood(x: number, y: number): boolean {
    if (this.status !== UnPicked) return false;
    this.status = Picked;
    this.follow(x, y);
    return true;
  }

  /** True in the moment in which the laser reads it. */
  moveFood(x: number, y: number): boolean {
    if (this.status !== Picked) return false;
    this.follow(x, y);
    if (Math.hypot(this.x - LASER.x, this.y - LASER.y) >= LASER.height / 2) return false;
    this.status = Scanning;
    return true;
  }

  /** False when the finger had nothing in it any more. */
  unPickFood(): boolean {
    if (this.status !== Picked) return false;
    this.status = UnPicked;
    PackageFoodEntity.top += 1;
    this.layer = Math.min(PackageFoodEntity.top, HELD_LAYER - 1);
    Object.assign(this, this.rest);
    this.render();
    return true;
  }

  leave(): void {
    this.status = Done;
    this.opacity = 0;
    this.render();
  }

  private follow(x: number, y: number): void {
    this.x = x;
    this.y = y - LIFT;
    this.render();
  }
}
