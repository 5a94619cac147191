import type { AdventCalendarDay } from '../../src/api/AdventCalendarAPI';
import type { AdCountInfo } from '../../src/api/records';
import { memory, type Player, payMoney } from '../core/player';
import { localDate, today } from '../core/today';
import type { Gift } from '../presents/gifts';
import { giftFor, give } from '../presents/give';
import { shownGift } from '../presents/shownGift';
import { doors } from './doors';

/** For a door of an earlier day, once the ads of today are used up. */
const PRICE = 3000;
const ADS_A_DAY = 3;

/** So long after midnight yesterday's door still opens: whoever touched it in time may have a bad line. */
const GRACE = 3_600_000;

const calendarOf = memory('advent', () => ({
  month: '',
  /** What stood behind the doors that are open. */
  opened: [] as { day: number; gift: Gift }[],
}));

const openedBy = (player: Player, now: number) => {
  const calendar = calendarOf(player);
  const month = today(player, now).date.slice(0, 7);
  if (calendar.month !== month) Object.assign(calendar, { month, opened: [] });
  return calendar.opened;
};

/** The house can be opened in every month. Whoever comes after the 25th finds the last door lit. */
const doorOf = (date: string) => Math.min(doors.length, Number(date.slice(8)));

export const daysOf = (player: Player, now: number): AdventCalendarDay[] => {
  const current = doorOf(today(player, now).date);
  const opened = openedBy(player, now);
  return doors.map(({ gift, window }, i) => {
    const day = i + 1;
    const taken = opened.find((one) => one.day === day);
    const { type, amount, itemId, picture } = shownGift(taken?.gift ?? giftFor(player, gift));
    return {
      id: day,
      day,
      time: day < current ? 'past' : day > current ? 'future' : 'today',
      rewarded: taken !== undefined,
      closedImagePath: `/content/advent/door-${day}-shut.webp`,
      activatedImagePath: `/content/advent/door-${day}-lit.webp`,
      openedImagePath: `/content/advent/door-${day}-open.webp`,
      modalClosedImagePath: `/content/advent/near-${day}.webp`,
      modalOpenedImagePath: `/content/advent/near-open-${window}.webp`,
      rewardType: type,
      amount,
      itemId,
      rewardImage: picture,
    };
  });
};

/** Nobody has to pay more for a door than stands behind it: while one hides money or gems, there are ads. */
export const adCount = (player: Player, now: number): AdCountInfo => {
  const used = today(player, now).times('adventAd');
  const hidesMoney = daysOf(player, now).some(
    ({ time, rewarded, amount }) => time === 'past' && !rewarded && amount > 0,
  );
  return {
    howManyTimeWatchAd: used,
    watchAdLimit: hidesMoney ? Math.max(ADS_A_DAY, used + 1) : ADS_A_DAY,
  };
};

/** Today's door, one of an earlier day after an ad, or such a one for money. */
export type Way = 'today' | 'rewardAd' | 'coin';

/** Whether the door opens. What that costs has been paid then. */
const unlock = (player: Player, now: number, { time, day }: AdventCalendarDay, way: Way) => {
  if (time !== 'past') return time === 'today';
  if (way === 'today') return doorOf(localDate(player, now - GRACE)) === day;
  if (way === 'coin') return payMoney(player, PRICE);
  const { howManyTimeWatchAd, watchAdLimit } = adCount(player, now);
  if (howManyTimeWatchAd >= watchAdLimit) return false;
  today(player, now).count('adventAd');
  return true;
};

/** False when the door stays shut. One that is open already has been paid. */
export const openDoor = (player: Player, now: number, day: number, way: Way): boolean => {
  const door = daysOf(player, now)[day - 1];
  const gift = doors[day - 1]?.gift;
  if (!door || !gift) return false;
  if (door.rewarded) return true;
  if (!unlock(player, now, door, way)) return false;
  openedBy(player, now).push({ day, gift: give(player, gift, now) });
  return true;
};
