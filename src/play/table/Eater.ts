import { Timeline } from '../../engine/Timeline';
import type { Point } from '../../platform/contract';
import type { Burst } from './bursts';
import { DeckEntity } from './DeckEntity';
import type { HandEvents } from './FoodMoverEntity';
import type { TableFoodEntity } from './TableFoodEntity';

/** Where the food in the hand is, seen from a mouth. */
export enum MoverPosition {
  /** Nothing is held. */
  DownSide = 0,
  OutSide = 1,
  NearMouse = 2,
  Mouse = 3,
}

export enum FaceStatus {
  Default = 0,
  Shine = 1,
  BeforeEating = 2,
  Eating = 3,
}

const { DownSide, OutSide, NearMouse, Mouse } = MoverPosition;

const FACES = {
  [DownSide]: FaceStatus.Default,
  [OutSide]: FaceStatus.Shine,
  [NearMouse]: FaceStatus.BeforeEating,
};

/** Whatever brings food to a mouth. */
export interface Hand {
  readonly events: HandEvents;
  /** What can be bitten. */
  readonly heldFood: TableFoodEntity | null;
  /** It was taken on purpose, and may feed somebody. */
  readonly isAimed: boolean;
  /** On whose side of the table it is. */
  readonly x: number;
  /** Where the next bite is taken. */
  readonly bitePoint: Point;
  /** A bite off whatever it holds; which food that was. */
  eatFood(burst?: Burst): TableFoodEntity | null;
}

/** How near a food has to come, in layout units. Who is at the edge is inside. */
export interface Reach {
  mouth: number;
  near: number;
}

/** Before it is bitten once more, a food that stays at the mouth waits for so long. */
const PAUSE = 300;

/**
 * The rules of everybody who eats out of a hand: looks at the food, opens the mouth when it comes
 * near, and bites when it has come. While a bite lasts nothing else happens.
 */
export abstract class Eater<Face> extends DeckEntity<Face> {
  moverPosition = DownSide;
  faceStatus = FaceStatus.Default;
  isEating = false;
  /** Its taste is still on the tongue. */
  lastFood: TableFoodEntity | null = null;
  protected readonly bites = new Timeline();
  /** Until it is swallowed. */
  private newTaste: TableFoodEntity | null = null;
  protected face: Face | null = null;
  /** How emojis leave it, unless they do as in the whole show. */
  burst?: Burst;
  /** Where several eat out of one hand: whether it is on this one's side. */
  isServed: () => boolean = () => true;

  constructor(
    protected readonly hand: Hand,
    x: number,
    y: number,
    size: number,
  ) {
    super(x, y, size, size);
  }

  abstract readonly mouthPosition: Point;
  protected abstract reachFor(food: TableFoodEntity): Reach;
  protected abstract faceFor(status: FaceStatus, food: TableFoodEntity | null): Face | null;
  /** Ends in `finishBite`. */
  protected abstract bite(food: TableFoodEntity, hasJustArrived: boolean): void;

  get picture(): Face | null {
    return this.face;
  }

  override update(dt: number): void {
    this.bites.update(dt);
    const food = this.isServed() ? this.hand.heldFood : null;
    const position = this.locate(food);
    const hasJustArrived = position !== this.moverPosition;
    this.moverPosition = position;
    if (this.isEating || this.hand.events.isPaused?.()) return;
    if (food && !food.isEaten && position === Mouse) {
      this.isEating = true;
      this.faceStatus = FaceStatus.Eating;
      this.bite(food, hasJustArrived);
      return;
    }
    // The hand may hold an empty glass to the mouth.
    const status = position === Mouse || food?.isEaten ? FaceStatus.Default : FACES[position];
    if (status === this.faceStatus) return;
    this.faceStatus = status;
    this.face = this.faceFor(status, food);
  }

  private locate(food: TableFoodEntity | null): MoverPosition {
    if (!food) return DownSide;
    const { x, y } = this.mouthPosition;
    const { bitePoint } = this.hand;
    const distance = Math.hypot(bitePoint.x - x, bitePoint.y - y);
    const { mouth, near } = this.reachFor(food);
    if (distance <= mouth && this.hand.isAimed) return Mouse;
    return distance <= near ? NearMouse : OutSide;
  }

  protected biteAgain(food: TableFoodEntity, bite: () => void): void {
    this.bites.after(PAUSE, () => {
      const isThere = this.isServed() && this.hand.heldFood === food;
      if (isThere || !food.way.isGivenUp) bite();
      else this.finishBite();
    });
  }

  /** A bite off whatever the hand holds by now. */
  protected eat(): TableFoodEntity | null {
    const food = this.hand.eatFood(this.burst);
    this.lastFood = food ?? this.lastFood;
    if (food?.currentStep === 1) this.newTaste = food;
    return food;
  }

  /** Whatever it ate before, it looks forward to the next food. */
  forget(): void {
    this.lastFood = null;
    if (!this.isEating) this.face = this.faceFor(this.faceStatus, null);
  }

  protected finishBite(): void {
    this.isEating = false;
    if (this.newTaste) this.hand.events.onTasted?.(this.newTaste);
    this.newTaste = null;
  }
}
