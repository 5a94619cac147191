import { GrillFoodType } from '../../../api/enums';
import type { GrillFood, GrillFoods } from '../../../api/GrillFood';
import type { GrillPreset } from '../../../api/GrillInfo';
import { drawByWeight } from '../../../engine/drawByWeight';
import { drawChange, type FoodChange } from '../../../play/grill/drawChange';

/** Gift boxes that are neighbours on a stick. */
interface GiftBoxRun {
  stickIndex: number;
  /** From the bottom up. */
  foodIndices: number[];
}

/** What is in the gift boxes, by their place: see `placeOf`. */
type GiftBoxLookup = ReadonlyMap<string, GrillFood>;

export const isGiftBox = ({ type }: GrillFood) => type === GrillFoodType.GIFTBOX;

export const placeOf = (stickIndex: number, foodIndex: number) => `${stickIndex}-${foodIndex}`;

const detectGiftBoxRuns = (grillFoods: GrillFoods): GiftBoxRun[] =>
  grillFoods.flatMap((foods, stickIndex) => {
    const runs: GiftBoxRun[] = [];
    foods.forEach((food, i) => {
      if (!isGiftBox(food)) return;
      const last = runs.at(-1);
      if (last?.foodIndices.at(-1) === i - 1) last.foodIndices.push(i);
      else runs.push({ stickIndex, foodIndices: [i] });
    });
    return runs;
  });

/** A preset of so many foods, or none. */
const selectPresetByWeight = (presets: readonly GrillPreset[], length: number) =>
  drawByWeight(presets.filter(({ grillPresetFoods }) => grillPresetFoods?.length === length));

/** The top box of a run, which opens first, gets the preset's first food. */
export const createGiftBoxLookup = (
  grillFoods: GrillFoods,
  presets: readonly GrillPreset[],
): GiftBoxLookup => {
  const lookup = new Map<string, GrillFood>();
  for (const { stickIndex, foodIndices } of detectGiftBoxRuns(grillFoods)) {
    const preset = selectPresetByWeight(presets, foodIndices.length);
    const inside = preset?.grillPresetFoods.toSorted((a, b) => a.orderIndex - b.orderIndex);
    foodIndices.toReversed().forEach((foodIndex, i) => {
      const food = inside?.[i]?.grillFood;
      if (food) lookup.set(placeOf(stickIndex, foodIndex), food);
    });
  }
  return lookup;
};

/** A box jumps open at its first stage, once. What comes out may change like any food. */
export const changesOf = (
  food: GrillFood,
  inside: GrillFood | undefined,
  matchId: number,
): FoodChange[] => {
  if (!isGiftBox(food)) return drawChange(food, matchId);
  if (!inside) return [];
  return [{ changedFood: inside, changingFrame: 1 }, ...drawChange(inside, matchId)];
};
