import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';
import { EffectItemEntity } from './EffectItemEntity';

const UNIT = SCREEN_HEIGHT / 1000;

/** Degrees per ms. */
const SWING = 0.2;

const wholeNumberBelow = (limit: number) => Math.floor(Math.random() * limit);

/** Comes in at a lower side and weaves upwards. */
export class RisingEffectItemEntity extends EffectItemEntity {
  readonly initialPosition: { x: number; y: number; degree: number };
  readonly leftDegreeThreshold = -90 + wholeNumberBelow(20);
  readonly rightDegreeThreshold = 270 + wholeNumberBelow(20);
  currentDirection: 'upward' | 'downward' = 'upward';

  constructor(
    x: number,
    y: number,
    width: number,
    height: number,
    look: string,
    readonly basePosition: 'left' | 'right',
    readonly speedMultiplier: number,
  ) {
    super(x, y, width, height, look);
    const slope = 10 + wholeNumberBelow(15);
    this.degree = basePosition === 'left' ? -slope : 180 + slope;
    this.initialPosition = { x, y, degree: this.degree };
  }

  override get place() {
    return { ...super.place, scaleX: this.basePosition === 'left' ? -1 : 1 };
  }

  get isOver(): boolean {
    const { x, y, width, height } = this;
    return y < -height / 2 || x < -width / 2 || x > SCREEN_WIDTH + width / 2;
  }

  setRandomSpeed(): void {
    this.speed = UNIT * (0.1 * this.speedMultiplier + Math.random() * 0.5);
  }

  protected goBack(): void {
    Object.assign(this, this.initialPosition);
  }

  override update(dt: number): void {
    if (this.status === 'go') {
      this.speed += (this.height / 1000) * 0.003;
      this.swing(dt);
    }
    if (this.status === 'schedule_end') this.speed += (this.height / 1000) * 0.04;
    super.update(dt);
  }

  /** Turns from its first heading to its steepest one and back. */
  private swing(dt: number): void {
    const isLeft = this.basePosition === 'left';
    const isUpward = this.currentDirection === 'upward';
    const steepest = isLeft ? this.leftDegreeThreshold : this.rightDegreeThreshold;
    const limit = isUpward ? steepest : this.initialPosition.degree;
    const sense = isLeft === isUpward ? -1 : 1;
    if (sense * (this.degree - limit) > 0) {
      this.degree = limit;
      this.currentDirection = isUpward ? 'downward' : 'upward';
    } else this.degree += sense * SWING * dt;
  }
}
