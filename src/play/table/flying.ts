import { GameObject } from '../../engine/GameObject';
import type { Thrown } from '../../engine/planFlight';
import { ImageAssets } from '../../kit/ImageAssets';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';
import type { Placement } from '../../platform/contract';

/** What rises fades below the upper edge of the stage. */
const FADE_FROM = 0.1 * SCREEN_HEIGHT;

/** How an emoji flies. Lengths are layout units, directions degrees: 270 is straight up. */
export interface EmojiWay {
  x: number;
  y: number;
  /** It sets out this way, and turns until it flies upwards. */
  degree: number;
  upwards: number;
  /** From where on it fades, and where it is gone. */
  fadeFrom: number;
  end: number;
}

/** Gets faster and faster. */
export class EmojiEntity extends GameObject implements Thrown<string> {
  private scale = 0;

  constructor(
    readonly look: string,
    private readonly way: EmojiWay,
  ) {
    super(way.x, way.y, 0.2 * SCREEN_WIDTH, 0.2 * SCREEN_WIDTH);
    this.degree = way.degree;
    this.speed = 0.0001 * SCREEN_WIDTH + 0.14 * Math.random();
  }

  get isOver(): boolean {
    return this.y < this.way.end;
  }

  override get place(): Placement {
    return { ...super.place, scaleX: this.scale, scaleY: this.scale };
  }

  override update(dt: number): void {
    super.update(dt);
    const left = this.way.upwards - this.degree;
    this.degree += Math.sign(left) * Math.min(Math.abs(left), 0.2 * dt);
    this.scale = Math.min(1, this.scale + 0.005 * dt);
    this.speed += 0.00019 * dt;
    if (this.y < this.way.fadeFrom) this.opacity = Math.max(0, this.opacity - 0.005 * dt);
  }
}

/** Straight up out of the middle. */
export class MoneyEntity extends GameObject implements Thrown {
  readonly look = ImageAssets.moneyIcon;

  /** Around this part of the screen's height. */
  constructor(height: number) {
    super(
      (0.45 + 0.1 * Math.random()) * SCREEN_WIDTH,
      (height + 0.1 * Math.random() - 0.05) * SCREEN_HEIGHT,
      0.1 * SCREEN_HEIGHT,
      0.1 * SCREEN_HEIGHT,
    );
    this.degree = 270;
    this.speed = 0.0005 * SCREEN_HEIGHT;
  }

  get isOver(): boolean {
    return this.y < 0;
  }

  override update(dt: number): void {
    super.update(dt);
    if (this.y < FADE_FROM) this.opacity = Math.max(0, this.opacity - 0.01 * dt);
  }
}

const LABEL = 3000;

/** What a food has paid: pops up, rises and fades. */
export class MoneyAmountEntity extends GameObject implements Thrown<string> {
  private readonly start = this.y;
  private time = 0;

  constructor(
    readonly look: string,
    height: number,
  ) {
    super(
      0.5 * SCREEN_WIDTH + 0.1 * SCREEN_HEIGHT,
      height * SCREEN_HEIGHT,
      0.2 * SCREEN_HEIGHT,
      0.04 * SCREEN_HEIGHT,
    );
    this.opacity = 0;
  }

  get isOver(): boolean {
    return this.time >= LABEL;
  }

  override get place(): Placement {
    const part = this.time / LABEL;
    const pop = part < 0.05 ? 0.9 + 4 * part : Math.max(1, 1.1 - 2 * (part - 0.05));
    return { ...super.place, scaleX: pop, scaleY: pop };
  }

  override update(dt: number): void {
    this.time += dt;
    const part = this.time / LABEL;
    this.y = this.start - 0.3 * SCREEN_HEIGHT * Math.max(0, (part - 0.2) / 0.8);
    this.opacity = Math.max(0, Math.min(1, 10 * part, 2 - 2 * part));
  }
}
