import { SCREEN_HEIGHT } from '../../../kit/layout';
import { EffectItemEntity } from './EffectItemEntity';

/** Layout units per ms that cross the stage in one second. */
const UNIT = SCREEN_HEIGHT / 1000;

/** Falls from the top, some of them spinning. */
export class DropEffectItemEntity extends EffectItemEntity {
  readonly rotationDirection = Math.random() < 0.5 ? -1 : 1;
  rotationDegree = 0;

  constructor(
    x: number,
    y: number,
    width: number,
    height: number,
    look: string,
    readonly isRotate: boolean,
  ) {
    super(x, y, width, height, look);
    this.degree = 90;
  }

  get isOver(): boolean {
    return this.y > SCREEN_HEIGHT + this.height / 2;
  }

  setRandomSpeed(): void {
    this.speed = UNIT * (0.1 + Math.random() * 0.5);
  }

  protected goBack(): void {
    this.y = -this.height / 2;
  }

  override update(dt: number): void {
    if (this.status === 'go') this.speed += UNIT * 0.003;
    if (this.status === 'schedule_end') this.speed += UNIT * 0.04;
    if (this.isRotate) {
      this.rotationDegree += dt * (0.01 + Math.random() * 0.1);
      this.rotation = this.rotationDegree * this.rotationDirection;
    }
    super.update(dt);
  }
}
