import type { TycoonGameFood } from '../../api/TycoonGameAPI';
import { Actor } from '../../engine/Actor';
import { along } from '../../engine/along';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';
import type { Point } from '../../platform/contract';
import { TYCOON_IMAGE_SIZE } from './bakeryLayout';

const { width, height, marginHorizontal, containerBottom } = TYCOON_IMAGE_SIZE.foodButtonImage;

const HOME = SCREEN_HEIGHT - containerBottom - height / 2;
const HIDDEN = HOME + height + containerBottom;

/** In ms. */
export const RISES = 300;
const GIVES = 260;

/** One of the three foods of a game. It gives under the finger at once. */
export class Tray extends Actor<'food'> {
  private isUp = false;
  private moved = RISES;
  private pressed = GIVES;

  constructor(
    readonly food: TycoonGameFood,
    place: number,
  ) {
    const x = SCREEN_WIDTH / 2 + (place - 1) * (width + 2 * marginHorizontal);
    super(x, HIDDEN, width, height, 'food');
  }

  move(isUp: boolean): void {
    this.isUp = isUp;
    this.moved = 0;
  }

  press(): void {
    this.pressed = 0;
  }

  has({ x, y }: Point): boolean {
    const reach = width / 2 + marginHorizontal;
    return this.isUp && Math.abs(x - this.x) <= reach && Math.abs(y - this.y) <= height / 2;
  }

  override update(dt: number): void {
    this.moved += dt;
    this.pressed += dt;
    const share = this.moved / RISES;
    const way = along(this.isUp ? [1, 0.4, -0.06, -0.03, 0] : [0, 1], share);
    this.y = HOME + way * (HIDDEN - HOME);
    const given = this.pressed / GIVES;
    this.scaleX = along([1.07, 0.97, 1.02, 1], given);
    this.scaleY = along([0.86, 1.05, 0.98, 1], given);
  }
}
