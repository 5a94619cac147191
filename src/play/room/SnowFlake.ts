import { GameObject } from '../../engine/GameObject';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';

const between = (least: number, most: number) => least + Math.random() * (most - least);

let made = 0;

/** A snowflake, or a petal, a bubble, a star: one particle that falls for ever, swaying. */
export class SnowFlake extends GameObject {
  readonly id = made++;
  readonly picture: string;
  private lane = 0;
  private age = between(0, 60_000);
  private readonly sway = between(0.008, 0.03) * SCREEN_HEIGHT;
  /** How long it takes to sway out and back, in ms. */
  private readonly period = between(3000, 7000);
  private readonly tilt = between(-40, 40);

  constructor(
    imgPathList: readonly string[],
    private readonly bottomPosition = SCREEN_HEIGHT,
  ) {
    const size = between(0.02, 0.035) * SCREEN_HEIGHT;
    super(0, between(-size, bottomPosition), size, size);
    this.picture = imgPathList[Math.floor(Math.random() * imgPathList.length)] ?? '';
    this.degree = 90;
    // The small ones are far away.
    this.speed = size / 900;
    this.drift();
  }

  override update(dt: number) {
    super.update(dt);
    this.age += dt;
    const lowest = this.bottomPosition + this.height / 2;
    if (this.y > lowest) {
      // After a long pause it has fallen through many times.
      this.y = ((this.y - lowest) % (lowest + this.height / 2)) - this.height / 2;
      this.drift();
    }
    const swing = Math.sin((2 * Math.PI * this.age) / this.period);
    this.x = this.lane + this.sway * swing;
    this.rotation = this.tilt * (1 + swing);
  }

  private drift() {
    this.lane = between(0, SCREEN_WIDTH);
  }
}
