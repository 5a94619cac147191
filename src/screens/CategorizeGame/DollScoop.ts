import { Actor } from '../../engine/Actor';
import { along } from '../../engine/along';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';

const HEIGHT = 0.12 * SCREEN_HEIGHT;
const WIDTH = 2.4609 * HEIGHT;

/** In ms. */
const SLIDE = 500;
const DIP = 100;

/** Hangs over the belt, and nods at every doll that is packed. */
export class DollScoop extends Actor<'scoop'> {
  private isOut = false;
  /** From 0 to 1. */
  private shown = 0;
  private age = Infinity;

  constructor() {
    super(SCREEN_WIDTH / 2 - 0.3 * WIDTH, -HEIGHT / 2, WIDTH, HEIGHT, 'scoop');
  }

  show(): void {
    this.isOut = true;
  }

  hide(): void {
    this.isOut = false;
  }

  dip(): void {
    this.age = 0;
  }

  override update(dt: number): void {
    this.shown = Math.min(1, Math.max(0, this.shown + ((this.isOut ? 1 : -1) * dt) / SLIDE));
    this.age += dt;
    const dipped = along([0, 0.1, 0], this.age / DIP);
    this.y = (0.9 * this.shown + dipped - 0.5) * HEIGHT;
  }
}
