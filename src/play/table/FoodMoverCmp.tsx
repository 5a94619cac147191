import { Deck } from './Deck';
import type { EatingTable } from './EatingTable';
import { listOf } from './EdibleFood';
import type { FoodMoverEntity } from './FoodMoverEntity';
import { sizeOf } from './TableFoodEntity';

/** Above everything that stands on the table. */
const LAYER = 100;

interface Props {
  table: EatingTable;
  hand: FoodMoverEntity;
}

export const FoodMoverCmp = ({ table, hand }: Props) => (
  <Deck
    entity={hand}
    cards={table.foods.flatMap((tableFood) => {
      if (table.handFor(tableFood) !== hand) return [];
      const { food } = tableFood;
      const { width, height } = sizeOf(food.pickedSize, food.pickedWidth, food.pickedHeight);
      const box = { left: -width / 2, top: -height / 2, width, height };
      const pictures = [...listOf(food.pickedImage), ...listOf(food.afterEatingPickedImage)];
      return pictures.map((picture) => ({ picture, ...box }));
    })}
    layer={LAYER}
  />
);
