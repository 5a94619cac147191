import { expect, it } from 'vitest';
import { foodCalled } from '../../../../server/mart/foods';
import { recipes } from '../../../../server/mart/recipes';
import { larder } from '../../../../server/store/larder';
import { eatUp } from '../../../../test/eatUp';
import { foundIn } from './foundIn';
import { tailsOf, toEdible } from './toEdible';
import { MART_TABLE } from './useMartShow';

const names = [
  ...larder.filter(({ id }) => id <= 30).map(({ picture }) => picture),
  ...recipes.map(({ miniMartFood }) => miniMartFood.packageImage.replace(/.*\/|-packed.*/g, '')),
];

it.each(names.flatMap((name) => [[name, 'streamer'] as const, [name, 'pet'] as const]))(
  '%s can be eaten up by the %s, wherever it stands',
  (name, eater) => {
    const foods = Array(5).fill(toEdible(foodCalled(name), {}));
    expect(eatUp(foods, MART_TABLE, eater).isOver).toBe(true);
  },
);

it('credits a feast with all that was found on the way to it', () => {
  const isNew = [{ id: -1, uid: 0, miniMartRecipeId: 0, createdAt: '', updatedAt: '' }];
  const found = recipes.map((recipe) => ({
    ...recipe,
    userMiniMartRecipes: [1, 2, 10].includes(recipe.id) ? isNew : [],
  }));
  expect(foundIn(foodCalled('star-feast'), found)).toEqual([10, 1]);
  expect(foundIn(foodCalled('donut'), found)).toEqual([]);
});

it('trails through a whole portion what is said where that begins', () => {
  const food = foodCalled('star-feast');
  const [start, ...others] = food.mukbangFood.mukbangFoodSteps;
  const tail = start?.tailEffect;
  const steps = [...others.map((step) => ({ ...step, tailEffect: null })), start].flatMap(
    (step) => step ?? [],
  );
  const mukbangFood = { ...food.mukbangFood, mukbangFoodSteps: steps };
  expect(tailsOf({ ...food, mukbangFood })).toEqual([tail, tail, tail, null]);
});
