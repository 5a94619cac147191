import { readFileSync } from 'node:fs';
import type { Download } from 'playwright-core';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { setUp } from './setUp.ts';

const server = setUp({ SWITCHES: 'allGames,recap' });

test('the year ends in a gala, with a card to share and an outfit to keep', async () => {
  const game = await server.openHome();
  const { page, press, see, pass, until, ask } = game;
  await ask('/delivery/endEat', { foodId1: 1, foodId2: 1, foodId3: 1 });

  await press(`${new Date().getFullYear()} Awards`);
  const picture = (name: string) => page.locator(`img[src*="${name}"]`);
  await press(picture('recapStartButton'));
  await see(picture('recapTrophy1st'));
  await see('Hero of the Doorbell');
  await see('Done');
  // It has to fade in first.
  await pass(4000);

  const files: Download[] = [];
  page.on('download', (file) => files.push(file));
  await press(page.getByLabel('Share'));
  await until('the card as a file', async () => files.length > 0);
  const card = sharp(readFileSync((await files[0]?.path()) ?? ''));
  expect(await card.metadata()).toMatchObject({ width: 780, height: 1688 });
  const { channels } = await card.stats();
  expect(Math.min(...channels.slice(0, 3).map(({ stdev }) => stdev))).toBeGreaterThan(30);

  await press('Done');
  await see('Confirm');
  // It takes no press before it can be seen well.
  await pass(2500);
  await press('Confirm');
  await see('Start LIVE');
  expect(game.errors).toEqual([]);
});
