import { GrillRecipeStatus } from '../../src/api/enums';
import type { GrillRecipe, MergingInfo } from '../../src/api/GrillInfo';
import { feastOf } from './feasts';
import { file, foodOf } from './foods';

type Recipe = Omit<GrillRecipe, 'userGrillRecipes'>;

const { ON, HIDDEN } = GrillRecipeStatus;

/** Neighbours on a stick, from the bottom up, and what becomes of them. */
const RUNS: [into: number, ...run: number[]][] = [
  [27, 3, 12],
  [28, 13, 3],
  [31, 14, 16],
  [29, 4, 10],
  [30, 15, 5],
  [32, 7, 11, 9],
  // A chain: the first of the two was made of others.
  [33, 28, 8],
  [34, 14, 14, 14],
];

/** Nobody is told that this one exists. */
const SECRET = 34;

const runs = RUNS.map(
  ([into, ...run]): Omit<Recipe, 'id' | 'orderIndex'> => ({
    grillFood: foodOf(into),
    grillFoodId: into,
    combinationInfo: run.join(),
    mergingInfo: '',
    status: into === SECRET ? HIDDEN : ON,
    ingredientImages: '',
    resultImage: '',
  }),
);

/** Whole sticks that become a feast. */
const STICKS: [feast: string, sticks: number[][]][] = [
  ['camp-burger', [[1, 10], [13]]],
  ['smore-pan', [[14, 14], [16]]],
  [
    'fondue',
    [
      [3, 9],
      [13, 10],
    ],
  ],
];

const mergingInfo = (picture: string, sticks: number[][]): MergingInfo => ({
  mergeCombinationData: sticks,
  mergeRecipeIngredientImage: sticks.map((_, i) => file(`${picture}-stick-${i + 1}`)),
  mergeRecipeBgImage: file('book-feast'),
  mergeResultImage: file(`${picture}-table-1`),
  mergeIngredientSilhouetteColors: sticks.map(() => '#c9a27c'),
  mergeResultColor: '#6f5fb0',
  mergeRecipeTextColor: '#7a4a5e',
  mergeRecipeBannerImage: file('book-feast-card'),
  mergeRecipeBannerTextColor: '#5a3f7a',
});

const merged = STICKS.flatMap(([picture, sticks]): Omit<Recipe, 'id' | 'orderIndex'>[] => {
  const grillFood = feastOf.get(picture);
  if (!grillFood) return [];
  return [
    {
      grillFood,
      grillFoodId: grillFood.id,
      combinationInfo: '',
      mergingInfo: JSON.stringify(mergingInfo(picture, sticks)),
      status: ON,
      ingredientImages: '',
      resultImage: '',
    },
  ];
});

/** As the book shows them. Their ids are saved with players. */
export const recipes: Recipe[] = [...runs, ...merged].map((recipe, i) => ({
  id: i + 1,
  orderIndex: i + 1,
  ...recipe,
}));
