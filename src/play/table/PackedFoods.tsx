import type { EatingTable } from './EatingTable';
import { FIVE_LAYERS } from './fivePlaces';
import { PackageCmp } from './PackageCmp';
import { TableFoodCmp } from './TableFoodCmp';
import { sizeOf, type TableFoodEntity } from './TableFoodEntity';

interface Packed {
  packageImage: string;
  packageSize: number;
  packageWidth: number;
  packageHeight: number;
  packageSound: string;
}

interface Props {
  table: EatingTable;
  /** By the foods' places. */
  packages: readonly Packed[];
  /** False while nothing may be taken. */
  isOpen: boolean;
  /** A package stands where its food stands. Else their middles are in one place. */
  isStanding?: boolean;
  /** When a hand has taken a food. */
  onPick?: (food: TableFoodEntity) => void;
}

/** Up to five foods on a table for five, each in its package until a touch opens that. */
export const PackedFoods = ({ table, packages, isOpen, isStanding, onPick }: Props) => (
  <>
    {table.foods.map((food) => (
      <TableFoodCmp
        key={food.foodIdx}
        table={table}
        food={food}
        layer={FIVE_LAYERS[food.foodIdx] ?? 0}
        isOpen={isOpen}
        onPick={() => onPick?.(food)}
      />
    ))}
    {table.foods.map((food) => {
      const packed = packages[food.foodIdx];
      if (!packed) return null;
      const { packageImage, packageSize, packageWidth, packageHeight, packageSound } = packed;
      return (
        <PackageCmp
          key={food.foodIdx}
          food={food}
          picture={packageImage}
          size={sizeOf(food.scale * packageSize, packageWidth, packageHeight)}
          sound={packageSound}
          layer={FIVE_LAYERS[food.foodIdx] ?? 0}
          isStanding={isStanding}
        />
      );
    })}
  </>
);
