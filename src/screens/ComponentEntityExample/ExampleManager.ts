import type { FoodEntity } from './FoodEntity';
import type { PlayerEntity } from './PlayerEntity';

export interface ExampleEntities {
  playerEntity: PlayerEntity;
  foodEntities: FoodEntity[];
}

/** Where the entities of the open screen find one another. */
export class ExampleManager {
  static entityInfo: ExampleEntities | null = null;

  static setEntityInfo(entityInfo: ExampleEntities | null): void {
    ExampleManager.entityInfo = entityInfo;
  }

  static getPlayer(): PlayerEntity | null {
    return ExampleManager.entityInfo?.playerEntity ?? null;
  }

  static getFoods(): FoodEntity[] {
    return ExampleManager.entityInfo?.foodEntities ?? [];
  }

  static getRemainingFoodCount(): number {
    return ExampleManager.getFoods().filter((food) => !food.isCollected).length;
  }

  static resetGame(): void {
    const player = ExampleManager.getPlayer();
    if (player) {
      player.score = 0;
      player.stop();
    }
    for (const food of ExampleManager.getFoods()) food.respawn();
  }
}
