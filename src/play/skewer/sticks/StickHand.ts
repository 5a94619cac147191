import type { Point } from '../../../platform/contract';
import type { Burst } from '../../table/bursts';
import type { Hand } from '../../table/Eater';
import type { HandEvents } from '../../table/FoodMoverEntity';
import type { SkeweredFood } from './SkeweredFood';
import type { SkewerStick } from './SkewerStick';

export interface StickEvents extends HandEvents {
  onPick?(): void;
  onRelease?(stick: SkewerStick): void;
}

/** Brings food to a mouth on its stick. */
export class StickHand implements Hand {
  stick: SkewerStick | null = null;

  constructor(readonly events: StickEvents) {}

  get heldFood(): SkeweredFood | null {
    return this.stick?.next ?? null;
  }

  get isAimed(): boolean {
    return this.stick?.isDragged ?? false;
  }

  get x(): number {
    return this.stick?.x ?? 0;
  }

  get bitePoint(): Point {
    return this.stick?.bitePoint ?? { x: 0, y: 0 };
  }

  eatFood(burst?: Burst): SkeweredFood | null {
    const food = this.heldFood;
    if (!food) return null;
    food.bite();
    this.events.onBite(food, burst);
    if (food.isEaten) this.events.onEaten(food);
    return food;
  }
}
