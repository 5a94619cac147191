import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';
import type { Point } from '../../../platform/contract';
import { SCOOP_SIZE } from '../glass/geometry';

const HEIGHT = 0.45 * SCREEN_HEIGHT;
const WIDTH = (HEIGHT * 84) / 131;

/** The open tub, seen from above. */
export const PAD = {
  left: (SCREEN_WIDTH - WIDTH) / 2,
  top: 0.1 * SCREEN_HEIGHT,
  width: WIDTH,
  height: HEIGHT,
};

/** The ice cream in it. A way as long as its height makes a whole ball. */
const ICE_HEIGHT = 0.88 * HEIGHT;
const ICE_TOP = -0.02 * HEIGHT;
const HIGHEST = ICE_TOP + 0.02 * ICE_HEIGHT;
const LOWEST = ICE_TOP + 0.95 * ICE_HEIGHT;

/** The scooper is ahead of the finger, which would else hide it. */
const AHEAD = 0.08 * SCREEN_HEIGHT;
/** Trembling fingers scoop nothing. */
const SMALLEST_STEP = 0.005 * SCREEN_HEIGHT;
const LARGEST_BALL = SCOOP_SIZE / 2;
/** So much of the way only loosens the ice. */
const LOOSENING = 0.1 * ICE_HEIGHT;
/** After the finger has lifted, in layout units per ms. */
const ROLLING = (0.8 * HEIGHT) / 1000;

/** How large the ball is after such a way. */
const ballAfter = (way: number): number =>
  LARGEST_BALL * Math.min(1, Math.max(0, (way - LOOSENING) / (ICE_HEIGHT - LOOSENING)));

export interface PadEvents {
  /** Between these points of the tub the top of the ice comes off. */
  onWipe: (from: Point, to: Point) => void;
  /** There is something to be seen of the ball. */
  onGrow: () => void;
  /** The finger has lifted too early. */
  onCancel: () => void;
  /** The ball is as large as it gets. */
  onFinish: () => void;
}

type Phase = 'closed' | 'ready' | 'scooping' | 'rolling' | 'done';

/**
 * One ball out of one tub. The finger drags the scooper through the ice, and the ball grows with the way.
 * When the finger lifts, the ball rolls on by itself until it is full or at the tub's end. All its points
 * are measured from the tub's corner.
 */
export class ScoopingPad {
  phase: Phase = 'closed';
  /** Where the ball is. Null until it has been anywhere. */
  at: Point | null = null;
  private way = 0;
  private measured: Point | null = null;
  private target: Point | null = null;

  constructor(private readonly events: PadEvents) {}

  get ball(): number {
    return ballAfter(this.way);
  }

  /** From a touch until the ball is finished or given up, nothing may interrupt. */
  get isBusy(): boolean {
    return this.phase === 'scooping' || this.phase === 'rolling';
  }

  open() {
    this.phase = 'ready';
    this.forget();
  }

  close() {
    this.phase = 'closed';
    this.forget();
  }

  /** Where the finger is on the stage. False when there is no ice under the scooper. */
  touch(finger: Point): boolean {
    const { x, y } = fromFinger(finger);
    const isOnIce = x >= 0 && x <= WIDTH && y >= HIGHEST && y <= ICE_TOP + 1.4 * ICE_HEIGHT;
    if (this.phase !== 'ready' || !isOnIce) return false;
    this.phase = 'scooping';
    this.target = { x, y };
    this.advance();
    return true;
  }

  /** Only the newest place counts: the next frame goes there straight. */
  move(finger: Point) {
    if (this.phase === 'scooping') this.target = fromFinger(finger);
  }

  release() {
    if (this.phase !== 'scooping') return;
    this.advance();
    if (this.ball > 0) {
      this.phase = 'rolling';
      this.target = this.at;
      return;
    }
    this.phase = 'ready';
    this.forget();
    this.events.onCancel();
  }

  update(dt: number) {
    if (this.phase === 'scooping') this.advance();
    if (this.phase !== 'rolling' || !this.target) return;
    const { x, y } = this.target;
    if (this.ball === LARGEST_BALL || y > LOWEST) {
      this.phase = 'done';
      this.events.onFinish();
      return;
    }
    this.target = { x, y: y + ROLLING * dt };
    this.advance();
  }

  private advance() {
    if (!this.target) return;
    const before = this.ball;
    const last = this.at;
    const at = this.inside(this.target);
    if (last && at.x === last.x && at.y === last.y) return;
    const step = this.measured ? Math.hypot(at.x - this.measured.x, at.y - this.measured.y) : 0;
    if (this.measured && step > SMALLEST_STEP) this.way += step;
    if (!this.measured || step > SMALLEST_STEP) this.measured = at;
    this.at = at;
    if (last) this.events.onWipe(last, at);
    if (before === 0 && this.ball > 0) this.events.onGrow();
  }

  /** The ball stays in the tub, and goes along its sides. */
  private inside({ x, y }: Point): Point {
    const margin = this.ball / 2;
    return {
      x: Math.min(WIDTH - margin, Math.max(margin, x)),
      y: Math.min(LOWEST, Math.max(HIGHEST, y)),
    };
  }

  private forget() {
    this.way = 0;
    this.at = null;
    this.measured = null;
    this.target = null;
  }
}

const fromFinger = ({ x, y }: Point): Point => ({ x: x - PAD.left, y: y - PAD.top - AHEAD });

/** From the tub to the stage. */
export const onStage = ({ x, y }: Point): Point => ({ x: x + PAD.left, y: y + PAD.top });
