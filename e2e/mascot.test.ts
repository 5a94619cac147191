import { expect, test } from 'vitest';
import { layPuzzle, takePhotos } from './plays/mascot.ts';
import { setUp } from './setUp.ts';

const server = setUp({ SWITCHES: 'allGames,adFree' });

test('the mascot is caught on eight photos, put together and fed, from Home to Home', async () => {
  const game = await server.openHome();
  const before = await game.moneyOnServer();
  const bonus = await takePhotos(game);
  expect(await game.moneyOnServer()).toBe(before + bonus);

  const reward = await layPuzzle(game);
  await game.see((before + bonus + reward).toLocaleString('en-US'));
  expect(game.errors).toEqual([]);
});
