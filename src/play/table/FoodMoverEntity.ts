import { SCREEN_HEIGHT } from '../../kit/layout';
import { playSound } from '../../kit/utils/playSound';
import type { Placement, Point } from '../../platform/contract';
import type { Burst } from './bursts';
import { DeckEntity } from './DeckEntity';
import type { Hand } from './Eater';
import { POP, popScale } from './popScale';
import { sizeOf, type TableFoodEntity } from './TableFoodEntity';

export enum FoodMoverStatus {
  /** It holds something that can be bitten. */
  Picked = 'Picked',
  UnPicked = 'UnPicked',
}

const { Picked, UnPicked } = FoodMoverStatus;

/** A hand has taken something. */
export const PICK = 'fruit_select.mp3';

/** What is left of a piece stays for a moment and fades. */
const LEFT_OVER = 600;
const FADE = 200;

/** A tap feeds nobody: a finger has to go so far, or to stay so long, where a food is close to a mouth. */
const AIM = 0.02 * SCREEN_HEIGHT;
const TAP = 300;

/** What happens to a food in the hand. */
export interface HandEvents {
  onBite(food: TableFoodEntity, burst?: Burst): void;
  /** With its last bite, once. */
  onEaten(food: TableFoodEntity): void;
  /** When its first bite has been swallowed. */
  onTasted?(food: TableFoodEntity): void;
  /** Something else goes on: as long as it does, nobody bites. */
  isPaused?(): boolean;
}

/** The food between table and mouth. It rides above the finger, so that the finger doesn't hide it. */
export class FoodMoverEntity extends DeckEntity implements Hand {
  status = UnPicked;
  /** Whose touch moves the hand; an eaten piece leaves it to its finger until that is lifted. */
  tableFoodEntity: TableFoodEntity | null = null;
  private hasMoved = false;
  private heldTime = 0;
  private from: Point = { x: 0, y: 0 };
  private popTime = POP;
  private leftOver: string | null = null;
  private leftOverTime = 0;

  constructor(
    /** How far above the finger, in layout units. */
    private readonly lift: number,
    readonly events: HandEvents,
  ) {
    super(0, 0, 0, 0);
  }

  get heldFood(): TableFoodEntity | null {
    return this.status === Picked ? this.tableFoodEntity : null;
  }

  get bitePoint(): Point {
    const { x, y, heldFood } = this;
    if (!heldFood) return { x, y };
    const { at, pickedSize, pickedWidth, pickedHeight } = heldFood.record;
    const { width, height } = sizeOf(pickedSize, pickedWidth, pickedHeight);
    const rim = heldFood.way.rim ?? 0;
    return { x: x + (at?.x ?? 0) * width, y: y + ((at?.y ?? 0) - rim) * height };
  }

  get isAimed(): boolean {
    return this.hasMoved || this.heldTime >= TAP;
  }

  /** False for what can't be taken now. */
  pickFood(food: TableFoodEntity, x: number, y: number): boolean {
    if (this.status === Picked || food === this.tableFoodEntity || !food.canPick) return false;
    this.status = Picked;
    this.tableFoodEntity = food;
    food.isAway = true;
    this.hasMoved = false;
    this.heldTime = 0;
    this.from = { x, y };
    this.leftOverTime = 0;
    this.popTime = 0;
    this.follow(x, y);
    playSound(PICK);
    return true;
  }

  /** What is eaten up stays where it was. */
  moveFood(food: TableFoodEntity, x: number, y: number): void {
    if (food !== this.tableFoodEntity || food.isEaten) return;
    this.hasMoved ||= Math.hypot(x - this.from.x, y - this.from.y) > AIM;
    this.follow(x, y);
  }

  unPickFood(food: TableFoodEntity): void {
    if (food !== this.tableFoodEntity) return;
    this.tableFoodEntity = null;
    this.letGo(food);
  }

  eatFood(burst?: Burst): TableFoodEntity | null {
    const food = this.heldFood;
    if (!food || food.isEaten) return null;
    food.bite();
    this.events.onBite(food, burst);
    if (food.isPieceEaten) {
      this.leftOver = food.eatenRecord.afterEatingPickedImage || null;
      this.leftOverTime = LEFT_OVER;
      this.letGo(food);
    }
    if (food.isEaten) this.events.onEaten(food);
    return food;
  }

  private letGo(food: TableFoodEntity): void {
    if (this.status === UnPicked) return;
    this.status = UnPicked;
    food.putBack();
  }

  private follow(x: number, y: number): void {
    this.x = x;
    this.y = y - this.lift;
  }

  override get picture(): string | null {
    const food = this.heldFood;
    if (!food) return this.leftOverTime > 0 ? this.leftOver : null;
    // The face holds it. An empty glass is seen again on the table.
    const isDrunk = food.isAtLips || (food.isEaten && food.way.bite === 'sip');
    return isDrunk ? null : food.pickedPicture;
  }

  override get place(): Placement {
    const scale = popScale(this.popTime);
    const opacity = this.heldFood ? 1 : Math.min(1, this.leftOverTime / FADE);
    return { ...super.place, scaleX: scale, scaleY: scale, opacity };
  }

  override update(dt: number): void {
    this.heldTime += dt;
    this.popTime = Math.min(POP, this.popTime + dt);
    this.leftOverTime = Math.max(0, this.leftOverTime - dt);
  }
}
