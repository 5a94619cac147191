import type { Gift } from '../presents/gifts';

interface Door {
  gift: Gift;
  /** Which of the five open windows has the colour of its shutters. */
  window: 1 | 2 | 3 | 4 | 5;
}

const money = (amount: number, window: Door['window']): Door => ({
  gift: { kind: 'money', amount },
  window,
});
const gems = (amount: number, window: Door['window']): Door => ({
  gift: { kind: 'gem', amount },
  window,
});

/** From the first to the 25th of the month. */
export const doors: readonly Door[] = [
  money(400, 4),
  money(500, 2),
  money(700, 5),
  gems(1, 3),
  money(300, 2),
  { gift: { kind: 'deskItem', id: 12 }, window: 5 },
  money(500, 3),
  money(700, 1),
  gems(2, 4),
  money(300, 3),
  money(400, 1),
  { gift: { kind: 'character', id: 13 }, window: 4 },
  money(700, 2),
  money(1000, 5),
  gems(2, 4),
  money(400, 2),
  money(500, 5),
  { gift: { kind: 'desk', id: 8 }, window: 3 },
  money(1000, 1),
  money(300, 5),
  gems(3, 3),
  money(500, 1),
  money(700, 4),
  { gift: { kind: 'background', id: 6 }, window: 2 },
  { gift: { kind: 'pet', id: 6 }, window: 1 },
];
