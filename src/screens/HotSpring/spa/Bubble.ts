import { GameObject } from '../../../engine/GameObject';
import type { Thrown } from '../../../engine/planFlight';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import type { Look, Placement, Point } from '../../../platform/contract';

interface BubbleWay {
  /** How long it is seen whole, and how long it takes to vanish. */
  stays: number;
  fades: number;
  /** How high it rises in all. */
  rise: number;
}

const GROW = 120;

/** A bubble of soap, a bit of foam or a glint of the comb: appears where it is rubbed, and drifts up. */
export class Bubble extends GameObject implements Thrown {
  private age = 0;
  private readonly from: Point;
  private readonly phase = 2 * Math.PI * Math.random();

  constructor(
    readonly look: Look,
    at: Point,
    size: number,
    private readonly way: BubbleWay,
  ) {
    super(at.x, at.y, size, size);
    this.from = at;
  }

  get isOver(): boolean {
    return this.age >= this.way.stays + this.way.fades;
  }

  override get place(): Placement {
    const scale = Math.min(1, 0.4 + (0.6 * this.age) / GROW);
    return { ...super.place, scaleX: scale, scaleY: scale };
  }

  override update(dt: number): void {
    const { stays, fades, rise } = this.way;
    this.age += dt;
    const share = this.age / (stays + fades);
    this.x = this.from.x + 0.008 * SCREEN_HEIGHT * share * Math.sin(5 * share + this.phase);
    this.y = this.from.y - rise * share * share;
    this.opacity = Math.max(0, Math.min(1, 1 - (this.age - stays) / fades));
  }
}
