import { GameObject, type ViewHandle } from '../../engine/GameObject';
import { SCREEN_WIDTH } from '../../kit/layout';
import type { Placement, Size } from '../../platform/contract';

/** After these shares of the time a game gets harder. */
const LEVELS = [0.4, 0.7];

/** What stands beside the bar in its strip, in layout units. */
export const MARGINS = { left: 20, middle: 15, right: 20, border: 2 };

/** The bar in a strip of this height at the lower edge of the stage. */
export const barIn = (stripHeight: number): Size => {
  const { left, middle, right, border } = MARGINS;
  const beside = left + 0.8 * stripHeight + middle + right + 2 * border;
  return { width: SCREEN_WIDTH - beside, height: 0.4 * stripHeight - 2 * border };
};

interface ClockHandle extends ViewHandle {
  beat(): void;
}

/** The time of a quick game, and the bar that drains with it. */
export class Clock extends GameObject<ClockHandle> {
  private passed = 0;
  private isRunning = false;

  constructor(
    /** In ms. */
    private readonly duration: number,
    /** Of the whole bar. */
    { width, height }: Size,
    /** At the start of each of the last seconds. */
    private readonly onBeat: () => void,
    /** In the last so many seconds the heart beats. */
    private readonly hurry = 5,
  ) {
    super(0, 0, width, height);
  }

  start(): void {
    this.isRunning = true;
  }

  /** The bar stays as it is. */
  stop(): void {
    this.isRunning = false;
  }

  /** Has all its time again. */
  reset(): void {
    this.passed = 0;
  }

  /** Time that passes while the game is hidden counts, too. */
  override update(dt: number): void {
    if (!this.isRunning) return;
    const before = this.secondsLeft;
    this.passed += dt;
    const left = this.secondsLeft;
    if (this.isOver) this.isRunning = false;
    else if (left < before && left <= this.hurry && left > 0) {
      this.cmpRef?.beat();
      this.onBeat();
    }
  }

  /** From 0, while the game is easy, up to 2. */
  get level(): number {
    return LEVELS.filter((share) => this.passed > share * this.duration).length;
  }

  get isOver(): boolean {
    return this.passed > this.duration;
  }

  override get place(): Placement {
    const { width, height } = this;
    const drained = Math.min(1, this.passed / this.duration) * width;
    // Nobody sees less than half a unit, and what doesn't change isn't drawn anew.
    return { left: -Math.round(2 * drained) / 2, top: 0, width, height };
  }

  private get secondsLeft(): number {
    return Math.ceil((this.duration - this.passed) / 1000);
  }
}
