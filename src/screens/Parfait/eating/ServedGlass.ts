import { ImageAssets } from '../../../kit/ImageAssets';
import type { PictureSource } from '../../../platform/contract';
import { DeckEntity } from '../../../play/table/DeckEntity';
import type { TableFoodEntity } from '../../../play/table/TableFoodEntity';
import { CREAM } from '../glass/ParfaitGlass';
import { isLayer, isScoop, SERVED_GLASS } from './parfaitTable';

/** A parfait is eaten from above: the one that is next, or the last one. */
export const nextOf = (foods: readonly TableFoodEntity[]): TableFoodEntity | undefined =>
  foods.findLast(({ isEaten }) => !isEaten) ?? foods[0];

/** The cream goes with what it lies on: first its crown, and then a little with each spoon. */
abstract class Cream extends DeckEntity {
  constructor(private readonly foods: readonly TableFoodEntity[]) {
    const { left, top, width, height } = SERVED_GLASS;
    super(left + width / 2, top + height / 2, width, height);
  }

  protected get hasScoops(): boolean {
    return this.foods.some(({ foodIdx, isEaten }) => isScoop(foodIdx) && !isEaten);
  }

  protected get spoons(): number {
    return this.foods
      .filter(({ foodIdx }) => isLayer(foodIdx))
      .reduce((sum, { currentStep, isAway }) => sum + currentStep + (isAway ? 1 : 0), 0);
  }
}

export class CreamBehind extends Cream {
  override get picture(): PictureSource | null {
    return this.hasScoops ? ImageAssets.parfaitCreamBack : null;
  }
}

export class CreamInFront extends Cream {
  override get picture(): PictureSource | null {
    return this.hasScoops ? ImageAssets.parfaitCreamCupFront : (CREAM[this.spoons] ?? null);
  }
}
