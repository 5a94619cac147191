import { Deck } from './Deck';
import { listOf } from './EdibleFood';
import type { FoodMoverEntity } from './FoodMoverEntity';
import { sizeOf, type TableFoodEntity } from './TableFoodEntity';

/** Above everything that stands on the table. */
const LAYER = 100;

interface Props {
  hand: FoodMoverEntity;
  /** All that it may take. */
  foods: readonly TableFoodEntity[];
}

export const FoodMoverCmp = ({ hand, foods }: Props) => (
  <Deck
    entity={hand}
    cards={foods.flatMap(({ food }) => {
      const { width, height } = sizeOf(food.pickedSize, food.pickedWidth, food.pickedHeight);
      const box = { left: -width / 2, top: -height / 2, width, height };
      const pictures = [...listOf(food.pickedImage), ...listOf(food.afterEatingPickedImage)];
      return pictures.map((picture) => ({ picture, ...box }));
    })}
    layer={LAYER}
  />
);
