import { Type } from 'typebox';
import { ROULETTE_PAYS, ROULETTE_ZONES } from '../../src/api/pay';
import { report } from './area';
import { earnMoney, memory, type Player, settleMoney } from './player';
import { localDate, today } from './today';

/** Games whose finished shows are counted: the recap of a year ranks them. Add yours. */
export type Game =
  | 'glacette'
  | 'collab'
  | 'delivery'
  | 'convenience'
  | 'hotSpring'
  | 'lunch'
  | 'parfait'
  | 'megaMart'
  | 'witchPot'
  | 'grill'
  | 'miniMart'
  | 'christmasMarket'
  | 'puzzle';

/** No show is over sooner: whoever reports more of them reports shows that weren't played. */
const SHORTEST_SHOW = 30_000;
/** Results may have been kept on the device, and come all at once. */
const SAVED_UP = 10;

/** What a roulette can multiply its reward by. */
export const MULTIPLIERS = [...new Set(ROULETTE_ZONES)];

export const showsOf = memory('shows', () => ({
  /** Of the year in which the last one ended. */
  finished: {} as { [Name in Game]?: number },
  /** 0 in old saves: their first year isn't over. */
  year: 0,
  /** Up to then time has been used up by shows that were paid. */
  usedUntil: 0,
  /** Finished shows whose roulette hasn't been paid. */
  roulettes: 0,
}));

/** Up to then time has been used up by what was paid. */
interface Turns {
  usedUntil: number;
}

/**
 * Whether another game, which takes `shortest` ms, can have been played since. It is used up with that.
 * What is paid beside a game's own report has turns of its own.
 */
export const takeTurnOf = (turns: Turns, now: number, shortest = SHORTEST_SHOW): boolean => {
  // Nobody has to wait because the clock was wrong once.
  const usedUntil = turns.usedUntil > now ? 0 : turns.usedUntil;
  const since = Math.max(usedUntil, now - SAVED_UP * SHORTEST_SHOW);
  if (since + shortest > now) return false;
  turns.usedUntil = since + shortest;
  return true;
};

export const takeTurn = (player: Player, now: number, shortest?: number): boolean =>
  takeTurnOf(showsOf(player), now, shortest);

/** What the player has finished in the year that it is where they are. */
export const playsOfYear = (player: Player, now: number) => {
  const shows = showsOf(player);
  const year = Number(localDate(player, now).slice(0, 4));
  return shows.year === year || shows.year === 0 ? shows.finished : {};
};

/** One more for the recap of the year. */
export const countPlay = (player: Player, game: Game, now: number) => {
  const shows = showsOf(player);
  shows.finished = playsOfYear(player, now);
  shows.year = Number(localDate(player, now).slice(0, 4));
  shows.finished[game] = (shows.finished[game] ?? 0) + 1;
};

/** Counts a show or a puzzle that has ended, and lets its roulette pay. */
export const countShow = (player: Player, game: Game, now: number) => {
  countPlay(player, game, now);
  today(player, now).count('show');
  showsOf(player).roulettes += 1;
};

/** At the end of a show. False when nothing is to be paid: so many can't have been played. */
export const finishShow = (player: Player, game: Game, now: number): boolean => {
  if (!takeTurn(player, now)) return false;
  countShow(player, game, now);
  return true;
};

/**
 * Finishes a show of foods that were bought for it. Their price is booked here, too: until now it has
 * only left the counter on the screen.
 */
export const finishMeal = (
  player: Player,
  game: Game,
  now: number,
  foods: readonly { price: number; rewardAmount: number }[],
): boolean => {
  if (!finishShow(player, game, now)) return false;
  settleMoney(
    player,
    foods.reduce((sum, { price, rewardAmount }) => sum + rewardAmount - price, 0),
  );
  return true;
};

/** False, and nothing paid, without a finished show, or a second time for the same one. */
export const payRoulette = (
  player: Player,
  multiplier: number,
  baseReward: number = ROULETTE_PAYS.show,
): boolean => {
  const shows = showsOf(player);
  if (shows.roulettes === 0 || !MULTIPLIERS.some((each) => each === multiplier)) return false;
  shows.roulettes -= 1;
  earnMoney(player, baseReward * multiplier);
  return true;
};

/** For every area whose shows end with it. It comes after the report of the show. */
export const roulette = report(
  '/rewardHorizontalRoulette',
  { result: Type.Enum(MULTIPLIERS) },
  ({ player, input }) => ({ isValid: payRoulette(player, input.result) }),
);
