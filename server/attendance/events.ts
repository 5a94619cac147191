import type { Call } from '../core/area';
import { memory, type Player } from '../core/player';
import { localDate } from '../core/today';
import type { Gift } from '../presents/gifts';
import { boards, letterDays, milestones, type Season } from './days';
import { isNewDay } from './isNewDay';

/** The days of an event follow the visits: whoever misses one goes on where they stopped. */
const fresh = () => ({ claimed: 0, date: '', offsetHour: null as number | null, paidAt: 0 });

type Progress = ReturnType<typeof fresh>;

const boardOf = memory('stampBoard', () => ({ ...fresh(), season: '' }));
const letterOf = memory('anniversary', fresh);

export interface Event {
  name: 'anniversary' | Season;
  days: readonly Gift[];
  /** What comes on top on the day of this number. */
  bonuses: { readonly [day: number]: number };
  progress: Progress;
  /** Today's present waits to be fetched. */
  isOpen: boolean;
}

const isNew = ({ player, isOn }: Call<unknown>, progress: Progress, now: number) =>
  isOn('quickDays') ? player.loggedIn > progress.paidAt : isNewDay(player, progress, now);

const SEASONS: Season[] = ['winter', 'spring', 'summer', 'autumn'];

/** "winter 2027" begins in December 2026. */
const seasonOf = (player: Player, now: number) => {
  const [year = 0, month = 1] = localDate(player, now).split('-').map(Number);
  const name = SEASONS[Math.floor((month % 12) / 3)] ?? 'winter';
  return { name, title: `${name} ${month === 12 ? year + 1 : year}` };
};

const isSeason = (name: string): name is Season => name in boards;

/** A board that was begun stays until its last day; then that of the season comes, once a year. */
const boardFor = (call: Call<unknown>): Event | null => {
  const { player, now, isOn } = call;
  const progress = boardOf(player);
  const season = seasonOf(player, now);
  const begun = progress.season.split(' ')[0] ?? '';
  const isUnderWay =
    isSeason(begun) && progress.claimed > 0 && progress.claimed < boards[begun].length;
  if (!isUnderWay && progress.season !== season.title) {
    Object.assign(progress, { season: season.title, claimed: 0 });
  }
  const name = isUnderWay ? begun : season.name;
  const days = boards[name];
  const isNext = isNew(call, progress, now);
  const isFull = progress.claimed >= days.length;
  // The first day has its welcome presents, and a full board goes overnight.
  const isFirstDay = localDate(player, now) === localDate(player, player.since);
  if ((isFirstDay && !isOn('quickDays')) || (isFull && isNext)) return null;
  return { name, days, bonuses: {}, progress, isOpen: isNext && !isFull };
};

/** One event at a time. */
export const eventFor = (call: Call<unknown>): Event | null => {
  const { player, now, isOn } = call;
  const progress = letterOf(player);
  if (!isOn('anniversary') || progress.claimed >= letterDays.length) return boardFor(call);
  return {
    name: 'anniversary',
    days: letterDays,
    bonuses: milestones,
    progress,
    isOpen: isNew(call, progress, now),
  };
};

/** It stands in place of Home, so a new day waits for the next log-in: midnight must end no game. */
export const greets = (call: Call<unknown>, { name, progress }: Event) => {
  const { loggedIn } = call.player;
  return name !== 'anniversary' || (loggedIn > 0 && isNew(call, progress, loggedIn));
};
