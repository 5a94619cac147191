import { draw } from '../../engine/draw';
import { GameObject } from '../../engine/GameObject';
import type { Thrown } from '../../engine/planFlight';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';

/** A snowflake, or a petal, a bubble, a star: one particle that falls for ever, swaying. */
export class SnowFlake extends GameObject implements Thrown {
  readonly look: string;
  readonly step = 250;
  private lane = 0;
  private age = draw(0, 60_000);
  private readonly sway = draw(0.008, 0.03) * SCREEN_HEIGHT;
  /** How long it takes to sway out and back, in ms. */
  private readonly period = draw(3000, 7000);
  private readonly tilt = draw(-40, 40);

  constructor(
    imgPathList: readonly string[],
    private readonly bottomPosition = SCREEN_HEIGHT,
    scale = 1,
  ) {
    const size = scale * draw(0.02, 0.035) * SCREEN_HEIGHT;
    super(0, draw(-size, bottomPosition), size, size);
    this.look = imgPathList[Math.floor(Math.random() * imgPathList.length)] ?? '';
    this.degree = 90;
    // The small ones are far away.
    this.speed = size / 900;
    this.drift();
  }

  override update(dt: number) {
    super.update(dt);
    this.age += dt;
    const swing = Math.sin((2 * Math.PI * this.age) / this.period);
    this.x = this.lane + this.sway * swing;
    this.rotation = this.tilt * (1 + swing);
  }

  get isOver() {
    return this.y > this.bottomPosition + this.height / 2;
  }

  comesAgain() {
    this.y = -this.height / 2;
    this.drift();
    return true;
  }

  private drift() {
    this.lane = draw(0, SCREEN_WIDTH);
  }
}
