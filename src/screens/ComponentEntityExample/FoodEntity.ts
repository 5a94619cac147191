import { draw } from '../../engine/draw';
import { GameObject, type ViewHandle } from '../../engine/GameObject';
import { GAME_AREA } from './constants';

export interface FoodHandle extends ViewHandle {
  playCollectAnimation(): void;
  show(): void;
}

const randomPlace = () => ({
  x: draw(GAME_AREA.minX, GAME_AREA.maxX),
  y: draw(GAME_AREA.minY, GAME_AREA.maxY),
});

/** Lies where it fell until the player touches it. */
export class FoodEntity extends GameObject<FoodHandle> {
  isCollected = false;
  points = 10;

  constructor(
    readonly id: number,
    x: number,
    y: number,
    size: number,
  ) {
    super(x, y, size, size);
  }

  static scattered(id: number, size: number): FoodEntity {
    const { x, y } = randomPlace();
    return new FoodEntity(id, x, y, size);
  }

  override update(): void {}

  checkCollisionWith(player: GameObject): boolean {
    if (this.isCollected) return false;
    return Math.hypot(player.x - this.x, player.y - this.y) < (this.width + player.width) / 2;
  }

  collect(): void {
    if (this.isCollected) return;
    this.isCollected = true;
    this.cmpRef?.playCollectAnimation();
  }

  respawn(): void {
    this.isCollected = false;
    Object.assign(this, randomPlace());
    this.cmpRef?.show();
  }
}
