import { ImageAssets } from '../../../kit/ImageAssets';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import type { Point } from '../../../platform/contract';
import { GrillAir } from '../../../play/grill/GrillAir';
import { GiftTwinkle } from './GiftTwinkle';
import { Puff } from './Puff';

const CONFETTI = [
  ImageAssets.grillingGiftEffect1,
  ImageAssets.grillingGiftEffect2,
  ImageAssets.grillingGiftEffect3,
  ImageAssets.grillingGiftEffect4,
  ImageAssets.grillingGiftEffect5,
];

/** What flies over an open fire, where presents jump open. */
export class GiftAir extends GrillAir {
  constructor() {
    super(210);
  }

  override puff(at: Point, size: number): void {
    this.smoke.toss(new Puff(at, size));
  }

  override sparkle(at: Point, size: number): void {
    this.sparkles.toss(new GiftTwinkle(at, size));
  }

  /** `size`: of what was inside. */
  unwrap(at: Point, size: number): void {
    this.scatter(at, size, { count: 50, size: 0.01 * SCREEN_HEIGHT, looks: CONFETTI });
  }
}
