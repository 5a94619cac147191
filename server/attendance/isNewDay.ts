import type { Player } from '../core/player';
import { isNoMemory, localDate } from '../core/today';

/** A day that was paid, and the zone in which it was that day. Saves of old know no zone. */
export interface PaidDay {
  date: string;
  offsetHour: number | null;
}

/**
 * Whether another day may be paid. It has to have begun where the last one was paid too, or a journey
 * around the world would pay twice.
 */
export const isNewDay = (player: Player, { date, offsetHour }: PaidDay, now: number) =>
  isNoMemory(date, now) ||
  [player.offsetHour, offsetHour ?? player.offsetHour].every(
    (zone) => localDate({ offsetHour: zone }, now) > date,
  );

export const payDay = (player: Player, day: PaidDay, now: number) =>
  Object.assign(day, { date: localDate(player, now), offsetHour: player.offsetHour });
