import { GameObject } from '../../engine/GameObject';
import type { Thrown } from '../../engine/planFlight';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';

/** The fastest one stands twice: it comes twice as often. */
const SPEED_LIST = [
  0.2, 0.17, 0.112, 0.2, 0.21, 0.15, 0.1, 0.105, 0.11, 0.115, 0.12, 0.125, 0.13, 0.135, 0.14,
].map((speed) => (speed * SCREEN_HEIGHT) / 1000);

const FRAME = 16;

const pickFrom = <Item>(items: readonly Item[]): Item | undefined =>
  items[Math.floor(Math.random() * items.length)];

export interface Fall {
  imgPathList: readonly string[];
  /** Where it vanishes and begins anew at the top. */
  bottomPosition?: number;
  /** From here on it fades. */
  fadeOutPosition?: number;
}

/** A picture that falls and turns, over and over again. */
export class ConfettiParticle extends GameObject implements Thrown {
  readonly look: string;
  private readonly bottomPosition: number;
  private readonly fadeOutPosition: number | undefined;
  /** In degrees per ms. */
  protected rotationSpeed = 0;

  constructor({ imgPathList, bottomPosition, fadeOutPosition }: Fall, size = 60) {
    super(0, 0, size, size);
    this.look = pickFrom(imgPathList) ?? '';
    this.bottomPosition = bottomPosition ?? 0.7 * SCREEN_HEIGHT;
    this.fadeOutPosition = fadeOutPosition;
    this.degree = 90;
    this.setRandomX();
    this.y = size / 2 + Math.random() * (SCREEN_WIDTH - size / 2);
    this.setRandomSpeed();
    this.spin();
  }

  protected setRandomSpeed(): void {
    this.speed = pickFrom(SPEED_LIST) ?? 0;
  }

  protected spin(): void {
    this.rotationSpeed = (10 * this.speed) / FRAME;
  }

  private setRandomX(): void {
    this.x = this.width / 2 + Math.random() * (SCREEN_WIDTH - this.width / 2);
  }

  override update(dt: number): void {
    this.rotation += this.rotationSpeed * dt;
    super.update(dt);
    const { fadeOutPosition, bottomPosition, y } = this;
    if (fadeOutPosition === undefined || y < fadeOutPosition) return;
    this.opacity = Math.max(0, (bottomPosition - y) / (bottomPosition - fadeOutPosition));
  }

  get isOver(): boolean {
    return this.y > this.bottomPosition;
  }

  comesAgain(): boolean {
    this.setRandomSpeed();
    this.setRandomX();
    this.y = 0;
    this.opacity = 1;
    return true;
  }
}

/** A bit of foil over the stage. */
export class RecapIntroConfettiParticle extends ConfettiParticle {
  constructor(fall: Fall) {
    super(fall, 15);
  }

  protected override setRandomSpeed(): void {
    super.setRandomSpeed();
    this.speed *= 2;
    this.spin();
  }
}
