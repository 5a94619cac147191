import {
  FOOD_COUNT,
  FOOD_SIZE,
  PLAYER_INITIAL_X,
  PLAYER_INITIAL_Y,
  PLAYER_SIZE,
} from './constants';
import { FoodEntity } from './FoodEntity';
import { PlayerEntity } from './PlayerEntity';

interface Events {
  onCaught: (score: number) => void;
  /** The last food is caught. */
  onCleared: () => void;
}

/** What happens between the player and the foods. It needs no view. */
export class ExampleGame {
  readonly player = new PlayerEntity(PLAYER_INITIAL_X, PLAYER_INITIAL_Y, PLAYER_SIZE);
  readonly foods = Array.from({ length: FOOD_COUNT }, (_, id) =>
    FoodEntity.scattered(id, FOOD_SIZE),
  );

  constructor(private readonly events: Events) {}

  update(dt: number): void {
    this.player.update(dt);
    for (const food of this.foods) {
      if (!food.checkCollisionWith(this.player)) continue;
      food.collect();
      this.player.addScore(food.points);
      this.events.onCaught(this.player.score);
      if (this.foods.every(({ isCollected }) => isCollected)) this.events.onCleared();
    }
  }

  render(): void {
    this.player.render();
    for (const food of this.foods) food.render();
  }

  reset(): void {
    this.player.score = 0;
    this.player.stop();
    for (const food of this.foods) food.respawn();
  }
}
