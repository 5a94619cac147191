import { Actor } from '../../engine/Actor';
import { along } from '../../engine/along';
import { SCREEN_HEIGHT } from '../../kit/layout';

const SIZE = 0.1 * SCREEN_HEIGHT;

/** Until it comes down, in ms, and as long again until it has bounced back. */
export const BLOW = 50;

/** Lies over its hole unseen until it strikes. */
export class Hammer extends Actor<'hammer'> {
  private age = 0;
  private rests = 0;
  private readonly home: { x: number; y: number };

  constructor(x: number, y: number) {
    super(x + SIZE / 2, y - SIZE / 2, SIZE, SIZE, 'hammer');
    this.home = { x: this.x, y: this.y };
    this.opacity = 0;
  }

  /** `rests`: how long it stays after the blow, in ms. */
  strike(rests: number): void {
    this.age = 0;
    this.rests = rests;
    this.opacity = 1;
  }

  override update(dt: number): void {
    if (this.opacity === 0) return;
    const share = this.age / (2 * BLOW);
    this.rotation = along([45, 0, 10], share);
    this.x = this.home.x + along([0.05, 0, 0.01], share) * SCREEN_HEIGHT;
    this.y = this.home.y + along([-0.1, 0, -0.01], share) * SCREEN_HEIGHT;
    this.opacity = along([1, 0], (this.age - BLOW - this.rests) / BLOW);
    this.age += dt;
  }
}
