import { Type } from 'typebox';
import { type Area, get, post } from '../core/area';
import { earnMoney, memory, type Player } from '../core/player';
import { localDate } from '../core/today';
import { give } from '../presents/give';
import { eventRecord, rewardRecord } from './eventRecord';
import { eventFor, greets } from './events';
import { isNewDay, type PaidDay, payDay } from './isNewDay';

const DAY = 86_400_000;

/** What each day of a streak pays. After the last one it starts again. */
const PAY = [200, 300, 400, 500, 1000] as const;
const [reward1, reward2, reward3, reward4, reward5] = PAY;

/** The day of the last check-in, its place among those that pay, and the days in a row. */
const checkInOf = memory('checkIn', () => ({
  date: '',
  offsetHour: null as number | null,
  place: -1,
  days: 1,
}));

/** Days in a row. */
export const streakOf = (player: Player) => checkInOf(player).days;

/** Over the date line, as from Los Angeles to Seoul, a date is skipped. */
const DATE_LINE = 12;

/** Whether the player has missed no day since. */
const isNextDay = (player: Player, { date, offsetHour }: PaidDay, now: number) => {
  const east = (offsetHour ?? player.offsetHour) - player.offsetHour;
  const days = (Date.parse(localDate(player, now)) - Date.parse(date)) / DAY;
  return days <= (east >= DATE_LINE ? 2 : 1);
};

const offsetHour = Type.Number({ minimum: -14, maximum: 12 });

export const attendance: Area = {
  path: '/attendance',
  routes: [
    get('/attendanceEvent', {}, (call) => {
      const event = eventFor(call);
      if (!event) return { attendanceEvent: null, activateTodayReward: false };
      return {
        attendanceEvent: eventRecord(call.player, event),
        activateTodayReward: event.isOpen && greets(call, event),
      };
    }),

    // Null: today's present has been fetched.
    post('/attendanceReward', { offSetHour: offsetHour }, (call) => {
      const { player, input, now } = call;
      player.offsetHour = input.offSetHour;
      const event = eventFor(call);
      const gift = event?.days[event.progress.claimed];
      if (!event?.isOpen || !gift) return { attendanceReward: null };
      const day = event.progress.claimed + 1;
      const given = give(player, gift, now);
      earnMoney(player, event.bonuses[day] ?? 0);
      event.progress.claimed = day;
      event.progress.paidAt = now;
      payDay(player, event.progress, now);
      return { attendanceReward: rewardRecord(player, event, day, given) };
    }),

    // Asked whenever Home opens. The first day has its welcome presents: the streak begins after it.
    post('/dailyReward', { offsetHour }, ({ player, input, now }) => {
      player.offsetHour = input.offsetHour;
      const last = checkInOf(player);
      const isNew = isNewDay(player, last, now);
      const shouldReward = last.date !== '' && isNew;
      if (shouldReward) {
        const goesOn = isNextDay(player, last, now);
        last.place = goesOn ? (last.place + 1) % PAY.length : 0;
        last.days = goesOn ? last.days + 1 : 1;
        earnMoney(player, PAY[last.place] ?? 0);
      }
      if (isNew) payDay(player, last, now);
      return {
        result: {
          shouldReward,
          continuity: Math.max(0, last.place),
          dailyReward: { reward1, reward2, reward3, reward4, reward5 },
        },
      };
    }),
  ],
};
