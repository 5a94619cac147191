import { GameObject, type ViewHandle } from '../../../engine/GameObject';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import type { Point } from '../../../platform/contract';
import { Views } from '../../../platform/views';

const LIFE = 700;
/** Layout units per ms, and what falling adds to them in each ms. */
const SPEED = 0.00045 * SCREEN_HEIGHT;
const GRAVITY = 0.0000016 * SCREEN_HEIGHT;

const between = (least: number, most: number) => least + Math.random() * (most - least);

export interface CrumbHandle extends ViewHandle {
  setFruit: (picture: string) => void;
}

/** A splinter of sugar or a drop of juice: flies up from a bite, turns, falls and fades. */
export class CrumbEntity extends GameObject<CrumbHandle> {
  private left = 0;
  private turn = 0;
  private spin = 0;

  constructor(
    size: number,
    readonly isJuice: boolean,
  ) {
    super(0, 0, size, size);
  }

  fly({ x, y }: Point, fruit: string): void {
    if (this.isJuice) this.cmpRef?.setFruit(fruit);
    const heading = GameObject.convertToRadian(between(-160, -20));
    const speed = between(0.5, 1) * SPEED;
    this.x = x;
    this.y = y;
    this.vx = speed * Math.cos(heading);
    this.vy = speed * Math.sin(heading);
    this.spin = between(-0.6, 0.6);
    this.left = between(0.7, 1) * LIFE;
  }

  override update(dt: number): void {
    if (this.left <= 0) return;
    this.left -= dt;
    this.vy += GRAVITY * dt;
    this.x += this.vx * dt;
    this.y += this.vy * dt;
    this.turn += this.spin * dt;
    Views.place(this.cmpRef?.containerRef, {
      left: this.x - this.width / 2,
      top: this.y - this.height / 2,
      rotation: this.turn,
      opacity: Math.max(0, Math.min(1, this.left / 200)),
    });
  }
}
