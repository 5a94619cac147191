import type { Point } from '../../../platform/contract';
import type { Burst } from '../../../play/table/bursts';
import type { Hand } from '../../../play/table/Eater';
import type { HandEvents } from '../../../play/table/FoodMoverEntity';
import type { GrillStickEntity } from './GrillStickEntity';
import type { SkeweredFood } from './SkeweredFood';

/** Brings food to a mouth on its stick. */
export class StickHand implements Hand {
  stick: GrillStickEntity | null = null;

  constructor(readonly events: HandEvents) {}

  get heldFood(): SkeweredFood | null {
    return this.stick?.next ?? null;
  }

  get isAimed(): boolean {
    return this.stick?.isDragged ?? false;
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
