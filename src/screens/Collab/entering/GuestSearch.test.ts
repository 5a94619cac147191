import { expect, it } from 'vitest';
import { GuestSearch } from './GuestSearch';

it.each([
  { cards: 8, guest: 5, frame: 16 },
  { cards: 1, guest: 0, frame: 16 },
  { cards: 3, guest: 2, frame: 700 },
  // Somebody who isn't on any card: none stays up, and the guest comes all the same.
  { cards: 4, guest: -1, frame: 16 },
])('shows $cards cards in turn and stops at $guest with frames of $frame ms', (given) => {
  const search = new GuestSearch(given.cards, given.guest);
  const shown: number[] = [];
  let time = 0;
  while (!search.isOver && time < 10_000) {
    time += given.frame;
    if (search.update(given.frame)) shown.push(search.shown);
  }
  expect(time).toBeGreaterThan(2000);
  expect(time).toBeLessThan(2000 + 60 + 2 * given.frame);
  expect(shown.at(-1)).toBe(given.guest);
  shown.slice(0, -1).forEach((card, i) => {
    expect(card).toBe((i + 1) % given.cards);
  });
  expect(search.update(1000)).toBe(false);
});
