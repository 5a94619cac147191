import type { HomeButtonKey } from '../../src/api/HomeButtonInfo';

/** Games that stay from this day on. */
const LASTING: { [Key in HomeButtonKey]?: number } = {
  convenienceGame: 1,
  christmasMarket2025: 1,
  deliveryGame: 3,
  // Who has bought a spring must find the way there.
  hotSpring: 4,
  // Nobody has an award before the first show, which ends the first day.
  recap: 2,
};

/** Quick games stand below the shops, over the desk: they take turns. By the day that opens them. */
const IN_TURNS: [HomeButtonKey, day: number][] = [
  ['moleGame', 1],
  ['tycoonGame', 2],
  ['fanSignGame', 4],
  ['categorizeGame', 5],
  ['catchPobbi', 6],
];

/**
 * Which games Home offers on a day of the player's, so that the first days bring something new and
 * the buttons find room. `places` is how many quick games do. Those without a day are always there.
 */
export const isGameOn = (key: string, day: number, places: number): boolean => {
  const since = LASTING[key as HomeButtonKey];
  if (since !== undefined) return since <= day;
  const open = IN_TURNS.filter(([, opening]) => opening <= day);
  const index = open.findIndex(([name]) => name === key);
  if (index < 0) return !IN_TURNS.some(([name]) => name === key);
  // The newest is there on its first day. From then on each day brings those that rested for longest.
  const newest = open.length - 1 + places * (day - (open.at(-1)?.[1] ?? day));
  return (newest - index) % open.length < places;
};
