import { expect, test } from 'vitest';
import type { MiniMartInfo } from '../src/api/MiniMartInfo.ts';
import { eatBasket, fillBasket } from './plays/mart.ts';
import { setUp } from './setUp.ts';

// The mart opens on the tenth day.
const server = setUp({ SWITCHES: 'allGames' });

test('a player mixes snacks, eats the feast with the pet, and finds the recipe in the book', async () => {
  const game = await server.openHome();
  const before = await game.moneyOnServer();
  // The first one is the convenience store.
  await game.press(game.page.getByText('Mini-Mart').last());
  await fillBasket(game, [
    ['Cup Noodles', 0],
    ['Cheese Wedges', 0],
    ['Strawberry Milk', 1],
    ['Sprinkle Donut', 2],
    ['Layered Sandwich', 3],
    ['Potato Crisps', 4],
  ]);
  await eatBasket(game);
  await game.press('Skip');
  await game.see('0/5');
  const { miniMartInfo } = await game.ask<{ miniMartInfo: MiniMartInfo }>('/miniMart/info');
  const found = miniMartInfo.miniMartRecipes.filter((recipe) => recipe.userMiniMartRecipes.length);
  expect(found.map(({ id }) => id)).toEqual([1]);
  expect(await game.moneyOnServer()).toBe(before + 305);
  expect(game.errors).toEqual([]);
});
