import { readFileSync } from 'node:fs';
import type { Download } from 'playwright-core';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { openAwards, takeAward } from './plays/recap.ts';
import { setUp } from './setUp.ts';

const server = setUp({ SWITCHES: 'allGames,recap' });

test('the year ends in a gala, with a card to share and an outfit to keep', async () => {
  const game = await server.openHome();
  const { page, press, see, until, ask } = game;
  await ask('/delivery/endEat', { foodId1: 1, foodId2: 1, foodId3: 1 });

  await openAwards(game);
  await see('Hero of the Doorbell');

  const files: Download[] = [];
  page.on('download', (file) => files.push(file));
  await press(page.getByLabel('Share'));
  await until('the card as a file', async () => files.length > 0);
  const card = sharp(readFileSync((await files[0]?.path()) ?? ''));
  expect(await card.metadata()).toMatchObject({ width: 780, height: 1688 });
  const { channels } = await card.stats();
  expect(Math.min(...channels.slice(0, 3).map(({ stdev }) => stdev))).toBeGreaterThan(30);

  await takeAward(game);
  expect(game.errors).toEqual([]);
});
