import { GameObject, type ViewHandle } from '../../engine/GameObject';
import { PLAYER_SPEED } from './constants';

export interface PlayerHandle extends ViewHandle {
  playScoreAnimation(): void;
}

/** Moves straight to the last place that was tapped. */
export class PlayerEntity extends GameObject<PlayerHandle> {
  score = 0;
  targetX: number | null = null;
  targetY: number | null = null;
  isMoving = false;
  override speed = PLAYER_SPEED;

  constructor(x: number, y: number, size: number) {
    super(x, y, size, size);
  }

  moveToTarget(x: number, y: number): void {
    this.targetX = x;
    this.targetY = y;
    this.isMoving = true;
    this.degree = GameObject.convertToDegree(Math.atan2(y - this.y, x - this.x));
  }

  stop(): void {
    this.isMoving = false;
    this.targetX = null;
    this.targetY = null;
    this.speed = 0;
  }

  addScore(points: number): void {
    this.score += points;
    this.cmpRef?.playScoreAnimation();
  }

  override update(dt: number): void {
    if (!this.isMoving || this.targetX === null || this.targetY === null) return;
    const distance = Math.hypot(this.targetX - this.x, this.targetY - this.y);
    if (distance <= PLAYER_SPEED * dt) {
      this.x = this.targetX;
      this.y = this.targetY;
      this.stop();
      return;
    }
    this.speed = PLAYER_SPEED;
    super.update(dt);
  }
}
