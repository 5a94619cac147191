import { ROULETTE_ZONES } from '../../../api/pay';
import { GameObject, type ViewHandle } from '../../../engine/GameObject';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import type { RouletteBarEntity } from './RouletteBarEntity';
import type { StopButtonEntity } from './StopButtonEntity';

export enum ArrowStatus {
  Moving = 0,
  Stop = 1,
}

export interface RouletteArrowHandle extends ViewHandle {
  showStopAnim: () => void;
}

/** How near the arrow's centre comes to the ends, as a share of the bar. */
const START = 0.015;
const END = 0.985;

const ACCELERATION = 0.000004 * SCREEN_HEIGHT;
/** Faster towards the middle than it brakes away from it, so that it always reaches the end. */
const GAIN = 0.101;
const BRAKE = 0.1;
const SLOWEST = 0.0001 * SCREEN_HEIGHT;

/** Runs to and fro over the bar, fast in the middle and slow at the ends. */
export class RouletteArrowEntity extends GameObject<RouletteArrowHandle> {
  status = ArrowStatus.Stop;
  /** The zone below it, the leftmost being 0, and its multiplier. */
  zone = 0;
  result = 1;

  constructor(
    readonly barWidth: number,
    readonly moneyRewardList: readonly number[],
    readonly rouletteBarEntity: RouletteBarEntity,
    readonly stopButtonEntity: StopButtonEntity,
    size: number,
  ) {
    const height = (SCREEN_HEIGHT * size * 25) / 38;
    super(START * barWidth, -height / 4, (height * 50) / 37, height);
  }

  move(): void {
    this.status = ArrowStatus.Moving;
  }

  stop(): void {
    this.cmpRef?.showStopAnim();
    this.status = ArrowStatus.Stop;
  }

  override update(dt: number): void {
    super.update(dt);
    if (this.status === ArrowStatus.Stop) {
      this.speed = 0;
      return;
    }
    this.turnAtEnds();
    this.changeSpeed(dt);
    this.readZone();
  }

  private turnAtEnds() {
    const { barWidth } = this;
    if (this.x > END * barWidth) {
      this.x = END * barWidth;
      this.degree = 180;
      this.speed = 0;
    }
    if (this.x < START * barWidth) {
      this.x = START * barWidth;
      this.degree = 0;
      this.speed = 0;
    }
  }

  private changeSpeed(dt: number) {
    const isLeft = this.x < 0.5 * this.barWidth;
    const headsForMiddle = isLeft === (this.degree === 0);
    if (headsForMiddle) this.speed += ACCELERATION * dt * GAIN;
    else this.speed -= ACCELERATION * dt * BRAKE;
    if (this.speed < 0) this.speed = SLOWEST;
  }

  private readZone() {
    const ends = Object.values(this.rouletteBarEntity.rangeInfo);
    const found = ends.findIndex((end) => end * this.barWidth > this.x);
    this.zone = found === -1 ? ends.length - 1 : found;
    this.result = ROULETTE_ZONES[this.zone] ?? 1;
    this.stopButtonEntity.setRewardText(this.moneyRewardList[this.zone] ?? 0);
  }
}
