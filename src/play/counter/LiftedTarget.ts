import { GameObject, type ViewHandle } from '../../engine/GameObject';
import { Timeline } from '../../engine/Timeline';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';
import type { Placement, Size } from '../../platform/contract';
import type { Box } from './placeUnder';

interface Lift extends Size {
  /** Of its upper edge while it rests. It stands in the middle of the screen. */
  top: number;
  /** How long it slides in from the left, in ms. */
  entrance: number;
  /** And how long it waits before that. */
  delay?: number;
  /** How far it comes up, in layout units, and how much larger it gets. */
  rise?: number;
  growth?: number;
}

const RISE = 0.03 * SCREEN_HEIGHT;
const GROWTH = 0.08;
const DURATION = 200;
const NOD = 400;

const ease = (part: number) => (part < 0.5 ? 2 * part * part : 1 - 2 * (1 - part) ** 2);

/** Comes up a little towards whatever is held over it. Its view is drawn once and only scaled. */
export class LiftedTarget<Handle extends ViewHandle = ViewHandle> extends GameObject<Handle> {
  /** Told whenever the hand is full, or free again. */
  onHand: ((isFree: boolean) => void) | null = null;
  /** From 0, where it rests, to 1. */
  private lifted = 0;
  private way = { from: 0, to: 0, time: DURATION };
  private entered = 0;
  private readonly script = new Timeline();

  constructor(private readonly settings: Lift) {
    const { width, height, top } = settings;
    super(SCREEN_WIDTH / 2, top + height / 2, width, height);
  }

  lift() {
    this.script.clear();
    this.go(1, 0);
    this.onHand?.(false);
  }

  settle(delay = 0) {
    this.go(0, delay);
    this.onHand?.(true);
  }

  /** Comes up for a moment by itself: something is still missing on it. */
  beckon() {
    this.lift();
    this.script.after(NOD, () => this.settle());
  }

  get restingBox(): Box {
    const { width, height, top } = this.settings;
    return { x: (SCREEN_WIDTH - width) / 2, y: top, width, height };
  }

  /** As it is seen now, from its upper left corner. */
  get box(): Box {
    const { width, height, top, rise = RISE, growth = GROWTH } = this.settings;
    const scale = 1 + growth * this.lifted;
    return {
      x: SCREEN_WIDTH / 2 - (width * scale) / 2,
      y: top - rise * this.lifted,
      width: width * scale,
      height: height * scale,
    };
  }

  override update(dt: number) {
    this.entered += dt;
    this.script.update(dt);
    const { way } = this;
    way.time += dt;
    const part = Math.min(1, Math.max(0, way.time / DURATION));
    this.lifted = way.from + (way.to - way.from) * ease(part);
  }

  override get place(): Placement {
    const { x, y, width, height } = this.box;
    const scale = width / this.width;
    const { entrance, delay = 0 } = this.settings;
    const missing = 1 - ease(Math.min(1, Math.max(0, this.entered - delay) / entrance));
    return {
      left: x + (width - this.width) / 2 - missing * (x + width),
      top: y + (height - this.height) / 2,
      width: this.width,
      height: this.height,
      scaleX: scale,
      scaleY: scale,
    };
  }

  private go(to: number, delay: number) {
    this.way = { from: this.lifted, to, time: -delay };
  }
}
