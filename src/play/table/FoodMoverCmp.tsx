import { Deck } from './Deck';
import type { EatingTable } from './EatingTable';
import { type EdibleFood, listOf } from './EdibleFood';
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
      const inHand = (picture: string, record: EdibleFood) => {
        const { width, height } = sizeOf(
          record.pickedSize,
          record.pickedWidth,
          record.pickedHeight,
        );
        return { picture, left: -width / 2, top: -height / 2, width, height };
      };
      const { food, allRecords, pickedImages } = tableFood;
      return [
        ...pickedImages.map((picture, step) => inHand(picture, allRecords[step] ?? food)),
        ...allRecords.flatMap((record) =>
          listOf(record.afterEatingPickedImage).map((picture) => inHand(picture, record)),
        ),
      ];
    })}
    layer={LAYER}
  />
);
