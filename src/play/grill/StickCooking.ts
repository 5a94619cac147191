import type { FoodEntity } from './FoodEntity';

/** In ms: until a stick that is done below is turned, and how long it turns. */
const FLIP_DELAY = 400;
const FLIP_DURATION = 150;

/** From this picture on a food lets the heat through to the one below. */
const WARM = 2;

interface CookingEvents {
  /** A food has come a stage further. */
  onStage: (food: FoodEntity) => void;
  /** The fire has made another food of it. */
  onChange: (food: FoodEntity) => void;
  onFlip: () => void;
  /** Both sides are done. */
  onDone: () => void;
}

/** What the fire does to the foods on one stick: they cook from the top down, on one side and then on the other. */
export class StickCooking {
  isDone = false;
  /** -1 while the first side is below: what is seen is mirrored. */
  side: number;
  private untilFlip = 0;
  private flip: { age: number } | null = null;

  constructor(
    /** From the bottom up. */
    readonly foods: readonly FoodEntity[],
    private readonly events: CookingEvents,
    /** False for what isn't turned. */
    isTurned = true,
    /** False where each food waits until the one above it is done. */
    private readonly isShared = true,
  ) {
    this.side = isTurned ? -1 : 1;
  }

  /** What is being cooked: the topmost food that isn't done. */
  get target(): FoodEntity | null {
    return this.foods.findLast((food) => !food.isDone) ?? null;
  }

  private get hasFlipped(): boolean {
    return this.side === 1;
  }

  /** `haste`: the part of the usual time that each stage takes. */
  update(dt: number, haste: number): void {
    if (this.isDone) return;
    if (this.untilFlip > 0) {
      this.untilFlip -= dt;
      if (this.untilFlip > 0) return;
      this.startFlip();
    }
    this.foods.forEach((food, i) => {
      const above = this.foods[i + 1];
      const isHeated = !above || above.isDone || (this.isShared && above.stage >= WARM);
      if (isHeated && food.cook(dt, haste)) this.advanced(food);
    });
    if (this.flip) this.turn(this.flip, dt);
    // Asked in each frame, not when a food gets done: some foods are done from the start.
    else if (!this.target) this.endSide();
  }

  /** A tap: the food that is being cooked comes one stage further at once. */
  hurry(): void {
    const { target } = this;
    if (this.isDone || !target) return;
    target.show(target.stage + 1);
    this.advanced(target);
  }

  private advanced(food: FoodEntity): void {
    if (food.isDueToChange) {
      food.becomeOther();
      this.events.onChange(food);
    } else this.events.onStage(food);
  }

  private endSide(): void {
    if (!this.hasFlipped) {
      this.untilFlip = FLIP_DELAY;
      return;
    }
    this.isDone = true;
    this.events.onDone();
  }

  private startFlip(): void {
    this.flip = { age: 0 };
    for (const food of this.foods) food.show(0);
    this.events.onFlip();
  }

  private turn(flip: { age: number }, dt: number): void {
    flip.age += dt;
    const share = Math.min(1, flip.age / FLIP_DURATION);
    this.side = 2 * share - 1;
    if (share === 1) this.flip = null;
  }
}
