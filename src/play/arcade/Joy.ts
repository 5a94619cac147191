import { along } from '../../engine/along';
import { GameObject } from '../../engine/GameObject';
import type { Thrown } from '../../engine/planFlight';
import type { Sky } from '../../engine/Sky';
import { ImageAssets } from '../../kit/ImageAssets';
import { SCREEN_HEIGHT } from '../../kit/layout';
import type { PictureSource, Point } from '../../platform/contract';

export const JOY_PICTURES = [
  ImageAssets.deliveryHeart1,
  ImageAssets.comboSparkle,
  ImageAssets.deliveryHeart2,
  ImageAssets.deliveryHeart3,
];
const COUNT = 9;
/** In ms. */
const LASTS = 900;

/** A heart or a spark that somebody lets fly. */
class Joy extends GameObject implements Thrown {
  readonly look: PictureSource;
  private age = 0;

  constructor({ x, y }: Point, place: number) {
    super(x, y, 0.04 * SCREEN_HEIGHT, 0.04 * SCREEN_HEIGHT);
    this.look = JOY_PICTURES[place % JOY_PICTURES.length] ?? '';
    this.degree = 190 + (160 * place) / (COUNT - 1);
  }

  get isOver(): boolean {
    return this.age >= LASTS;
  }

  override update(dt: number): void {
    this.age += dt;
    const share = this.age / LASTS;
    this.speed = along([0.0007, 0.0003, 0.0001, 0.00005], share) * SCREEN_HEIGHT;
    super.update(dt);
    this.opacity = along([1, 1, 1, 0], share);
  }
}

/** A fan of hearts and sparks, from a visitor's middle or out of a box. */
export const tossJoy = (sky: Sky, from: Point): void => {
  for (let place = 0; place < COUNT; place++) sky.toss(new Joy(from, place));
};
