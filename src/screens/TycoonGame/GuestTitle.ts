import { Actor } from '../../engine/Actor';
import { along } from '../../engine/along';
import { SCREEN_WIDTH, WINDOW_HEIGHT } from '../../kit/layout';

const WIDTH = 0.7 * SCREEN_WIDTH;
const HEIGHT = 0.316 * WIDTH;

/** Somebody famous is announced. */
export class GuestTitle extends Actor<'title'> {
  /** In ms. */
  static readonly LASTS = 1100;
  private age = GuestTitle.LASTS;

  constructor() {
    super(SCREEN_WIDTH / 2, 0.25 * WINDOW_HEIGHT + HEIGHT / 2, WIDTH, HEIGHT, 'title');
    this.opacity = 0;
  }

  show(): void {
    this.age = 0;
  }

  override update(dt: number): void {
    this.age += dt;
    const share = this.age / GuestTitle.LASTS;
    this.opacity = along([0, 1, 1, 1, 0], share);
    this.scale = along([0.7, 1.1, 1, 1, 1.05], share);
  }
}
