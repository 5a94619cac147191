import type { ViewHandle } from '../../../engine/GameObject';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';
import type { Placement, Point } from '../../../platform/contract';
import { pointOnStick, threadFoods } from '../../../play/grill/threadFoods';
import { HeldStick } from '../../../play/skewer/sticks/HeldStick';
import {
  GRILL_STICK_MAX_BOTTOM,
  PICKED_SCALE,
  STICK_HEIGHT,
  STICK_WIDTH,
} from '../GrillSceneConstants';
import type { SkeweredFood } from './SkeweredFood';
import type { StickHand } from './StickHand';

export interface GrillStickHandle extends ViewHandle {
  /** It grows a little in the hand. */
  hold: (isHeld: boolean) => void;
  /** Draws the wood without so much of its upper end. */
  shorten: (length: number) => void;
}

const MEASURES = {
  height: STICK_HEIGHT,
  baseGap: 0.3 * STICK_HEIGHT,
  minBaseGap: GRILL_STICK_MAX_BOTTOM * STICK_HEIGHT,
};

const SLIDE = 250;
const LAYERS = { rest: 5, held: 30 };

/** A stick off the grill: dragged to a mouth, and eaten from its tip down. */
export class GrillStickEntity extends HeldStick<GrillStickHandle> {
  private slide = { age: SLIDE, from: [] as number[] };
  /** What has been eaten leaves a gap until the stick is let go. */
  private threaded: readonly SkeweredFood[];
  private lastSwallowed = 0;

  constructor(
    readonly index: number,
    /** From the bottom up. */
    readonly foods: readonly SkeweredFood[],
    private readonly hand: StickHand,
    /** The mouth on whose side it is held. */
    private readonly mouthAt: (x: number) => Point,
  ) {
    super(
      {
        x: (0.25 + 0.25 * index) * SCREEN_WIDTH,
        y: 0.7 * SCREEN_HEIGHT,
        width: STICK_WIDTH,
        height: STICK_HEIGHT,
      },
      10 * (index - 1),
    );
    this.threaded = foods;
    this.thread();
  }

  /** The topmost food that is left. */
  get next(): SkeweredFood | null {
    return this.foods.findLast((food) => !food.isEaten) ?? null;
  }

  get isHeld(): boolean {
    return this.hand.stick === this;
  }

  /** Eaten up and let go. */
  get isRemoved(): boolean {
    return this.next === null && !this.isHeld;
  }

  /** Where the next bite is taken. */
  get bitePoint(): Point {
    const { next } = this;
    const { x = 0, y = 0 } = next?.record.at ?? {};
    return next ? this.pointOn(next, 0.5 - y, x) : { x: this.x, y: this.y };
  }

  /** In parts of a food: from its lower edge, and from its middle. */
  pointOn({ bottom, size }: SkeweredFood, up: number, aside: number): Point {
    const pose = {
      x: this.x,
      y: this.y,
      scale: this.isHeld ? PICKED_SCALE : 1,
      rotation: this.degree,
    };
    return pointOnStick(pose, this.height, bottom + up * size.height, aside * size.width);
  }

  pick(x: number, y: number): boolean {
    if (this.isRemoved) return false;
    this.hand.stick?.unPick();
    this.hand.stick = this;
    this.takeHold(x, y);
    this.cmpRef?.hold(true);
    return true;
  }

  move(x: number, y: number): void {
    if (this.isHeld) this.drag(x, y);
  }

  /** What is left slides up to the tip. */
  unPick(): void {
    if (!this.isHeld) return;
    this.hand.stick = null;
    this.letGo();
    this.cmpRef?.hold(false);
    this.slide = { age: 0, from: this.foods.map(({ bottom }) => bottom) };
    this.threaded = this.foods.filter((food) => !food.isEaten);
    this.thread();
  }

  protected override mouth(heldX: number): Point {
    return this.mouthAt(heldX);
  }

  private thread(): void {
    const bottoms = threadFoods(
      this.threaded.map(({ grillFood }) => grillFood),
      MEASURES,
    );
    const left = (1 - Math.min(1, this.slide.age / SLIDE)) ** 2;
    this.threaded.forEach((food, i) => {
      const bottom = bottoms[i] ?? 0;
      const from = this.slide.from[this.foods.indexOf(food)] ?? bottom;
      food.bottom = bottom + left * (from - bottom);
      food.x = this.width / 2;
      food.y = this.height - food.bottom - food.size.height / 2;
    });
  }

  override update(dt: number): void {
    super.update(dt);
    if (this.slide.age >= SLIDE) return;
    this.slide.age += dt;
    this.thread();
  }

  override get place(): Placement {
    return {
      ...super.place,
      opacity: this.isRemoved ? 0 : 1,
      zIndex: this.isHeld ? LAYERS.held : LAYERS.rest,
    };
  }

  override render(): void {
    const { next } = this;
    const isBitten = this.isHeld && next !== this.threaded.at(-1);
    const bare = next ? this.height - next.bottom - next.size.height / 2 : this.height;
    const swallowed = isBitten ? this.swallowedOf(bare) : 0;
    if (swallowed !== this.lastSwallowed) this.cmpRef?.shorten(swallowed);
    this.lastSwallowed = swallowed;
    super.render();
    for (const food of this.foods) food.render();
  }
}
