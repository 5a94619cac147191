import { GameObject } from '../../../engine/GameObject';

const LONGEST_WAIT_MS = 2000;

/** One of the pictures that an effect sends over the stage, again and again until its end is near. */
export abstract class EffectItemEntity extends GameObject {
  status: 'ready' | 'go' | 'schedule_end' | 'end' = 'ready';
  startGage = 0;
  readonly startThreshold = Math.random() * LONGEST_WAIT_MS;

  constructor(
    x: number,
    y: number,
    width: number,
    height: number,
    readonly imagePath: string,
  ) {
    super(x, y, width, height);
  }

  abstract setRandomSpeed(): void;

  go(): void {
    this.setRandomSpeed();
  }

  /** From now on it hurries, and doesn't come back when it has left the stage. */
  setScheduleEnd(): void {
    this.status = 'schedule_end';
  }

  protected wait(dt: number): void {
    if (this.status !== 'ready') return;
    this.startGage += dt;
    if (this.startGage <= this.startThreshold) return;
    this.status = 'go';
    this.go();
  }

  protected end(): void {
    this.status = 'end';
    this.speed = 0;
  }
}
