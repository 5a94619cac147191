import { StyleSheet } from 'react-native';
import type { AnimStyle } from '../../kit/animate';
import { TouchView } from '../../platform/TouchView';
import { Deck } from './Deck';
import type { EatingTable } from './EatingTable';
import type { TableFoodEntity } from './TableFoodEntity';

interface Props {
  table: EatingTable;
  food: TableFoodEntity;
  layer: number;
  /** False while nothing may be taken. */
  isOpen: boolean;
  /** When a hand has taken it. */
  onPick?: () => void;
  /** How it comes to its place, and goes. */
  animStyle?: AnimStyle;
}

/** A food that a finger can take off the table, also one that slides onto it. */
export const TableFoodCmp = ({ table, food, layer, isOpen, onPick, animStyle }: Props) => {
  const hand = table.handFor(food);
  const { width, height } = food;
  return (
    <Deck
      entity={food}
      cards={[
        ...food.tableFoodImages,
        ...food.allRecords.map(({ pickedFoodBoxImage }) => pickedFoodBoxImage ?? ''),
      ]
        .filter(Boolean)
        .map((picture) => ({ picture, width, height }))}
      layer={layer}
      animStyle={animStyle}
    >
      <TouchView
        slideOn
        style={StyleSheet.absoluteFill}
        onTouchStart={({ x, y }) => {
          const isPicked = isOpen && hand.pickFood(food, x, y);
          if (isPicked) onPick?.();
          return isPicked;
        }}
        onTouchMove={({ x, y }) => hand.moveFood(food, x, y)}
        onTouchEnd={() => hand.unPickFood(food)}
      />
    </Deck>
  );
};
