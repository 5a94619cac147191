import { Type } from 'typebox';
import { type Area, post } from '../core/area';
import { earnMoney, memory, type Player } from '../core/player';
import { isNoMemory, today } from '../core/today';

const DAY = 86_400_000;

/** What each day of a streak pays. After the last one it starts again. */
const PAY = [200, 300, 400, 500, 1000] as const;
const [reward1, reward2, reward3, reward4, reward5] = PAY;

/** The day of the last check-in, its place among those that pay, and the days in a row. */
const checkInOf = memory('checkIn', () => ({ date: '', place: -1, days: 1 }));

/** Days in a row. */
export const streakOf = (player: Player) => checkInOf(player).days;

const dayBefore = (date: string) => new Date(Date.parse(date) - DAY).toISOString().slice(0, 10);

export const attendance: Area = {
  path: '/attendance',
  routes: [
    // Asked whenever Home opens. The first day has its welcome presents: the streak begins after it.
    post(
      '/dailyReward',
      { offsetHour: Type.Number({ minimum: -14, maximum: 12 }) },
      ({ player, input, now }) => {
        player.offsetHour = input.offsetHour;
        const { date } = today(player, now);
        const last = checkInOf(player);
        const isNew = date > last.date || isNoMemory(last.date, now);
        const shouldReward = last.date !== '' && isNew;
        if (shouldReward) {
          const goesOn = dayBefore(date) === last.date;
          last.place = goesOn ? (last.place + 1) % PAY.length : 0;
          last.days = goesOn ? last.days + 1 : 1;
          earnMoney(player, PAY[last.place] ?? 0);
        }
        last.date = date;
        return {
          result: {
            shouldReward,
            continuity: Math.max(0, last.place),
            dailyReward: { reward1, reward2, reward3, reward4, reward5 },
          },
        };
      },
    ),
  ],
};
