import type { GrillFood } from '../../../api/GrillFood';
import { along } from '../../../engine/along';
import { approach } from '../../../engine/approach';
import { GameObject } from '../../../engine/GameObject';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import type { Placement, Point } from '../../../platform/contract';
import { sizeOnStick, WIDTH } from './stack';

/** From the hand to above the tip, in ms, and then down the stick, in layout units a ms. */
const LIFT = 90;
const SLIDE = 0.0011 * SCREEN_HEIGHT;
const ABOVE = 0.03 * SCREEN_HEIGHT;

/** Neighbours that melt together become so small before they are gone. */
const SQUEEZED = 0.6;
export const SQUEEZE = 100;

/** What a shock does to it: it gets flat, stretches and settles. */
const JOLT = 330;
const HEIGHTS = [1, 0.86, 1.08, 0.98, 1];
const WIDTHS = [1, 1.09, 0.95, 1.01, 1];

/** Where a food is let go, and how far it is turned there. */
interface Start extends Point {
  rotation: number;
}

let count = 0;

/** A food on a stick. Its place is measured in the stick's own box. */
export class Morsel extends GameObject {
  readonly id = ++count;
  private age = 0;
  private joltedAt = Number.NEGATIVE_INFINITY;
  private squeezedAt = Number.POSITIVE_INFINITY;

  /** Without `hand` it is there already. Else it comes from there, over the tip. */
  constructor(
    readonly food: GrillFood,
    private hand: Start | null = null,
  ) {
    const { width, height } = sizeOnStick(food);
    super(WIDTH / 2, 0, width, height);
    if (hand) Object.assign(this, hand);
  }

  get isSliding(): boolean {
    return this.hand !== null;
  }

  /** After so many ms. */
  jolt(delay = 0): void {
    this.joltedAt = this.age + delay;
  }

  squeeze(): void {
    this.squeezedAt = this.age;
  }

  /** `goal` is the middle of its place. True when it has just arrived there from the hand. */
  move(goal: number, dt: number): boolean {
    this.age += dt;
    if (this.hand) return this.slide(this.hand, goal);
    this.y = approach(this.y, goal, 0.3, dt);
    return false;
  }

  private slide({ x, y, rotation }: Start, goal: number): boolean {
    const tip = -this.height / 2 - ABOVE;
    const left = (1 - Math.min(1, this.age / LIFT)) ** 2;
    this.x = WIDTH / 2 + left * (x - WIDTH / 2);
    this.y = tip + left * (y - tip) + SLIDE * Math.max(0, this.age - LIFT);
    this.rotation = left * rotation;
    if (left > 0 || this.y < goal) return false;
    this.y = goal;
    this.hand = null;
    return true;
  }

  override get place(): Placement {
    const squeeze = along([1, SQUEEZED], (this.age - this.squeezedAt) / SQUEEZE);
    const jolt = (this.age - this.joltedAt) / JOLT;
    return {
      ...super.place,
      scaleX: squeeze * along(WIDTHS, jolt),
      scaleY: squeeze * along(HEIGHTS, jolt),
    };
  }
}
