import { memory, type Player } from './player';

const todayOf = memory('today', () => ({ date: '', counts: {} as Record<string, number> }));

const DAY = 86_400_000;

/** Written while the clock was wrong: whoever waited for that time would wait for months. */
export const isNoMemory = (time: number | string, now: number) =>
  new Date(time).getTime() > now + 2 * DAY;

/** The day that it is where the player is, as "2026-12-24". */
export const localDate = (player: Pick<Player, 'offsetHour'>, now: number) =>
  new Date(now - player.offsetHour * 3_600_000).toISOString().slice(0, 10);

/**
 * How often things have happened on the player's own day. `now` only ever moves it on: a clock or
 * a time zone that is set back brings no second day.
 */
export const today = (player: Player, now: number) => {
  const memory = todayOf(player);
  const date = localDate(player, now);
  const isNew = date > memory.date || isNoMemory(memory.date, now);
  if (isNew) Object.assign(memory, { date, counts: {} });
  const { counts } = memory;
  return {
    date: memory.date,
    times: (what: string) => counts[what] ?? 0,
    count: (what: string) => {
      counts[what] = (counts[what] ?? 0) + 1;
    },
  };
};
