import { Actor } from '../../engine/Actor';
import { along } from '../../engine/along';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';

/** Words in the middle that come with a jump. */
export class Title extends Actor<'title'> {
  /** The long one, in ms. */
  static readonly LASTS = 2000;
  private age = 0;

  /** In stage heights, and width by height. */
  constructor(top: number, height: number, ratio: number) {
    const size = height * SCREEN_HEIGHT;
    super(SCREEN_WIDTH / 2, top * SCREEN_HEIGHT + size / 2, size * ratio, size);
  }

  show(): void {
    this.look = 'title';
    this.age = 0;
  }

  hide(): void {
    this.look = null;
  }

  override update(dt: number): void {
    this.age += dt;
    this.scale = along([0.6, 1.2, 1, 1.05, 1], this.age / 500);
    this.opacity = along([0, 1], this.age / 100) * along([1, 0], (this.age - 1900) / 100);
  }
}
