import { GameObject } from '../../../engine/GameObject';
import type { Thrown } from '../../../engine/planFlight';

const LONGEST_WAIT_MS = 2000;
/** How long the pictures keep coming back. */
const SHOWER_MS = 3000;

/** One of the pictures that an effect sends over the stage, again and again until its end is near. */
export abstract class EffectItemEntity extends GameObject implements Thrown {
  status: 'ready' | 'go' | 'schedule_end' | 'end' = 'ready';
  startGage = 0;
  readonly startThreshold = Math.random() * LONGEST_WAIT_MS;
  private age = 0;

  constructor(
    x: number,
    y: number,
    width: number,
    height: number,
    readonly look: string,
  ) {
    super(x, y, width, height);
  }

  /** It has left the stage. */
  abstract get isOver(): boolean;
  abstract setRandomSpeed(): void;
  protected abstract goBack(): void;

  go(): void {
    this.status = 'go';
    this.setRandomSpeed();
  }

  /** From now on it hurries, and doesn't come back when it has left the stage. */
  setScheduleEnd(): void {
    this.status = 'schedule_end';
  }

  comesAgain(): boolean {
    if (this.status !== 'go') {
      this.status = 'end';
      this.speed = 0;
      return false;
    }
    this.goBack();
    this.setRandomSpeed();
    return true;
  }

  override update(dt: number): void {
    this.age += dt;
    if (this.age >= SHOWER_MS && this.status === 'go') this.setScheduleEnd();
    if (this.status === 'ready') {
      this.startGage += dt;
      if (this.startGage > this.startThreshold) this.go();
    }
    super.update(dt);
  }
}
