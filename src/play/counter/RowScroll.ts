import { SCREEN_HEIGHT } from '../../kit/layout';
import type { Point } from '../../platform/contract';

/** A finger that has gone down so far carries its helping to the target: the row stays. */
const BAND = 0.08 * SCREEN_HEIGHT;

/** Lets the row of stands follow a finger that carries something along it. */
export class RowScroll {
  private offset = 0;
  private written = 0;
  private from: Point | null = null;
  private last = 0;

  constructor(
    /** How much farther than the finger it goes. */
    private readonly factor: number,
    /** How far it can be scrolled. */
    private readonly end: number,
    private readonly scrollTo: (offset: number) => void,
  ) {}

  /** The row has moved. While something is carried only the finger moves it, and the news comes late. */
  report(offset: number) {
    if (this.from) return;
    this.offset = offset;
    this.written = offset;
  }

  start(at: Point) {
    this.from = at;
    this.last = at.x;
  }

  /** `isAiming`: what is carried lies over a place that could take it. */
  move(at: Point, isAiming: boolean) {
    if (!this.from) return;
    if (!isAiming && at.y - this.from.y <= BAND) {
      const offset = this.offset - this.factor * (at.x - this.last);
      this.offset = Math.min(this.end, Math.max(0, offset));
    }
    this.last = at.x;
  }

  stop() {
    this.render();
    this.from = null;
  }

  /** Once in a frame, however often the finger has told of itself. */
  render() {
    if (!this.from || this.offset === this.written) return;
    this.written = this.offset;
    this.scrollTo(this.offset);
  }
}
