import { expect, it } from 'vitest';
import { sampleAward } from './sampleAward';
import { markOutfitSeen, noteUnseenOutfit } from './unseenOutfit';

it('shows a new outfit until it has been seen, also to who left before the end', async () => {
  const answer = (characterRewarded: boolean, recapAwardId = 107) =>
    noteUnseenOutfit({
      userRecapAward: { ...sampleAward.userRecapAward, recapAwardId },
      characterRewarded,
    }).then((noted) => noted.characterRewarded);
  expect(await answer(false)).toBe(false);
  expect(await answer(true)).toBe(false);
  expect(await answer(true, 101)).toBe(true);
  await markOutfitSeen();
  expect(await answer(true)).toBe(true);
});
