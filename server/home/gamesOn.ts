import type { HomeButtonKey } from '../../src/api/HomeButtonInfo';

type Opening = readonly [game: HomeButtonKey, day: number];

interface Column {
  /** Buttons that find room before the desk. */
  places: number;
  /** On every day from this one on. */
  lasting: readonly Opening[];
  /** The others take turns. */
  inTurns: readonly Opening[];
}

/** Each of the player's first ten days opens something. */
const COLUMNS: readonly Column[] = [
  {
    places: 5,
    lasting: [
      ['christmasMarket2025', 1],
      // Nobody has an award before the first show, which ends the first day.
      ['recap', 2],
    ],
    inTurns: [
      ['convenienceGame', 1],
      ['deliveryGame', 3],
      ['lunch', 5],
      ['camping', 7],
      ['parfait', 8],
      ['miniMart', 10],
    ],
  },
  {
    // Below the two shops.
    places: 3,
    lasting: [
      ['adventCalendar2025', 1],
      ['attendanceEvent', 1],
      // Who has bought a spring must find the way there.
      ['hotSpring', 4],
    ],
    inTurns: [
      ['moleGame', 1],
      ['tycoonGame', 2],
      ['fanSignGame', 4],
      ['categorizeGame', 6],
      ['catchPobbi', 8],
      ['puzzle', 9],
    ],
  },
];

const gamesOf = (
  { places, lasting, inTurns }: Column,
  isThere: (game: HomeButtonKey) => boolean,
  day: number,
  wanted: readonly HomeButtonKey[],
): HomeButtonKey[] => {
  const openOf = (games: readonly Opening[]) =>
    games.filter(([game, opening]) => isThere(game) && opening <= day);
  const always = openOf(lasting).map(([game]) => game);
  const open = openOf(inTurns);
  const free = Math.max(1, places - always.length);
  // The newest is there on its first day. From then on each day brings those that rested for longest.
  const newest = open.length - 1 + free * (day - (open.at(-1)?.[1] ?? day));
  const turns = open.flatMap(([game], i) => ((newest - i) % open.length < free ? game : []));
  const rests = open.map(([game]) => game).filter((game) => !turns.includes(game));
  const isMet = [...always, ...turns].some((game) => wanted.includes(game));
  const called = isMet ? undefined : rests.find((game) => wanted.includes(game));
  return called ? [...always, called, ...turns.slice(1)] : [...always, ...turns];
};

/**
 * Which games Home offers on a day of the player's: the first days bring something new, and the buttons
 * find room. A quest may want one of some games: one of them is there.
 */
export const gamesOn = (
  there: readonly HomeButtonKey[],
  day: number,
  wanted: readonly HomeButtonKey[] = [],
): HomeButtonKey[] =>
  COLUMNS.flatMap((column) => gamesOf(column, (game) => there.includes(game), day, wanted));
