import type { ViewHandle } from '../../../engine/GameObject';
import type { Placement, Point } from '../../../platform/contract';
import { pointOnStick, type StickMeasures, threadFoods } from '../../grill/threadFoods';
import { HeldStick, PICKED_SCALE } from './HeldStick';
import type { SkeweredFood } from './SkeweredFood';
import type { StickHand } from './StickHand';

export interface StickHandle extends ViewHandle {
  /** It grows a little in the hand. */
  hold: (isHeld: boolean) => void;
  /** Draws the wood without so much of its upper end. */
  shorten: (length: number) => void;
}

/** What the sticks of a show have in common. */
export interface StickSettings {
  /** How foods sit on it. */
  measures: Omit<StickMeasures, 'height'>;
  /** Among its neighbours. */
  layers: { rest: number; held: number };
  /** Who has been held once has its foods so much farther apart. */
  spread?: number;
}

const SLIDE = 250;
const HOP = 600;

/** Foods on a stick, which is dragged to a mouth and eaten from its tip down. */
export class SkewerStick extends HeldStick<StickHandle> {
  /** Behind the scene: nobody can take it yet. */
  isHidden = false;
  /** What has been eaten leaves a gap until the stick is let go. */
  private threaded: readonly SkeweredFood[];
  private spread = 1;
  private slide = { left: 0, from: [] as number[] };
  /** Of a hop, in ms. */
  private hopLeft = 0;
  private lastSwallowed = 0;

  constructor(
    /** In layout units, and in degrees to the right. */
    { lean, ...at }: Point & { lean: number },
    /** From the bottom up. */
    readonly foods: readonly SkeweredFood[],
    private readonly settings: StickSettings,
    private readonly hand: StickHand,
    /** The mouth on whose side it is held. */
    protected override readonly mouthAt: (x: number) => Point,
  ) {
    super(at, lean);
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

  /** A food has been eaten since it was taken. */
  get isBitten(): boolean {
    return this.next !== (this.threaded.at(-1) ?? null);
  }

  /** Where the next bite is taken. */
  get bitePoint(): Point {
    const { next } = this;
    const { x = 0, y = 0 } = next?.record.at ?? {};
    return next ? this.pointOn(next, 0.5 - y, x) : { x: this.x, y: this.y };
  }

  /** In parts of a food: from its lower edge, and from its middle. */
  pointOn({ bottom, size }: SkeweredFood, up: number, aside: number): Point {
    const scale = this.isHeld ? PICKED_SCALE : 1;
    const pose = { x: this.x, y: this.y, scale, rotation: this.degree };
    return pointOnStick(pose, this.height, bottom + up * size.height, aside * size.width);
  }

  /** False when it can't be taken: the touch may be for another one. */
  pick(x: number, y: number): boolean {
    if (this.isHidden || this.next === null) return false;
    this.hand.stick?.unPick();
    this.hand.stick = this;
    this.hand.events.onPick?.();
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
    this.slide = { left: SLIDE, from: this.foods.map(({ y }) => y) };
    this.spread = this.settings.spread ?? 1;
    this.threaded = this.foods.filter((food) => !food.isEaten);
    this.thread();
    this.hand.events.onRelease?.(this);
  }

  private thread(): void {
    const measures = { ...this.settings.measures, height: this.height };
    const bottoms = threadFoods(
      this.threaded.map(({ threaded }) => threaded),
      measures,
    );
    this.threaded.forEach((food, i) => {
      food.bottom = bottoms[i] ?? 0;
    });
    this.slideUp();
  }

  private slideUp(): void {
    const { left, from } = this.slide;
    for (const food of this.threaded) {
      const { height } = food.size;
      const y = this.spread * (this.height - food.bottom - height) + height / 2;
      const start = from[this.foods.indexOf(food)] ?? y;
      food.x = this.width / 2;
      food.y = y + (left / SLIDE) ** 2 * (start - y);
    }
  }

  /** Up and down again, with a shake: it wants to be eaten. */
  hop(): void {
    this.hopLeft = HOP;
  }

  override update(dt: number): void {
    super.update(dt);
    this.hopLeft = this.isHeld ? 0 : Math.max(0, this.hopLeft - dt);
    if (this.slide.left === 0) return;
    this.slide.left = Math.max(0, this.slide.left - dt);
    this.slideUp();
  }

  override get place(): Placement {
    const { top = 0, rotation = 0, ...place } = super.place;
    const { rest, held } = this.settings.layers;
    const hop = this.isHeld ? 0 : (Math.PI * this.hopLeft) / HOP;
    return {
      ...place,
      top: top - 0.06 * this.height * Math.sin(hop),
      rotation: rotation + 5 * Math.sin(4 * hop),
      opacity: this.isHidden || this.isRemoved ? 0 : 1,
      zIndex: this.isHeld ? held : rest,
    };
  }

  /** The bare end of the stick goes into the mouth, not over the face. */
  private get swallowed(): number {
    const { next } = this;
    if (!this.isHeld || !this.isBitten) return 0;
    return this.swallowedOf(next ? this.height - next.bottom - next.size.height / 2 : this.height);
  }

  override render(): void {
    const { swallowed } = this;
    if (swallowed !== this.lastSwallowed) this.cmpRef?.shorten(swallowed);
    this.lastSwallowed = swallowed;
    super.render();
    for (const food of this.foods) food.render();
  }
}
