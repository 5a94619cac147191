import { expect, test } from 'vitest';
import type { MiniMartInfo } from '../src/api/MiniMartInfo.ts';
import { visitMart } from './plays/mart.ts';
import { setUp } from './setUp.ts';

// The mart opens on the tenth day.
const server = setUp({ SWITCHES: 'allGames' });

test('a player mixes snacks, eats the feast with the pet, and finds the recipe in the book', async () => {
  const game = await server.openHome();
  const before = await game.moneyOnServer();
  await visitMart(game);
  const { miniMartInfo } = await game.ask<{ miniMartInfo: MiniMartInfo }>('/miniMart/info');
  const found = miniMartInfo.miniMartRecipes.filter((recipe) => recipe.userMiniMartRecipes.length);
  expect(found.map(({ id }) => id)).toEqual([1]);
  expect(await game.moneyOnServer()).toBe(before + 305);
  expect(game.errors).toEqual([]);
});
