import { Actor } from '../../engine/Actor';
import { along } from '../../engine/along';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';

const SIZE = 0.22 * SCREEN_HEIGHT;
const HOME = { x: SCREEN_WIDTH / 2, y: 0.08 * SCREEN_HEIGHT + SIZE / 2 };

/** In ms. */
export const ENTRANCE = 300;
const NOD = 100;

const SIDES = { left: -1, center: 0, right: 1 };

/** Calls the monsters, and looks at every hit. */
export class Magician extends Actor<'normal' | 'hit' | 'miss'> {
  private isIn = false;
  private age = 0;
  private side = 0;

  constructor() {
    super(HOME.x, HOME.y, SIZE, SIZE, 'normal');
    this.opacity = 0;
  }

  enter(): void {
    this.isIn = true;
  }

  lookAt(column: keyof typeof SIDES, look: 'hit' | 'miss'): void {
    this.look = look;
    this.side = SIDES[column];
    this.age = ENTRANCE;
  }

  override update(dt: number): void {
    if (!this.isIn) return;
    this.age += dt;
    const entered = this.age / ENTRANCE;
    const nod = along([0, 1, 0], (this.age - ENTRANCE) / NOD);
    this.opacity = along([0, 0.5, 1], entered);
    this.rotation = along([360, 0], entered);
    this.scale = along([0.8, 1, 1.2, 1], entered) + 0.1 * nod * Math.abs(this.side);
    this.x = HOME.x + 0.05 * SCREEN_WIDTH * nod * this.side;
    this.y = HOME.y + 0.03 * SCREEN_HEIGHT * nod;
  }
}
