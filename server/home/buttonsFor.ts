import type { HomeButtonInfo, HomeButtonKey } from '../../src/api/HomeButtonInfo';
import { eventFor } from '../attendance/events';
import { homeButtons, seasons } from '../built';
import type { Call } from '../core/area';
import { today } from '../core/today';

/** The buttons of this version that the player finds on Home today. */
export const buttonsFor = (call: Call<unknown>): HomeButtonInfo => {
  const { player, now, isOn } = call;
  const month = Number(today(player, now).date.slice(5, 7));
  const event = eventFor(call)?.name ?? 'anniversary';
  const buttons: HomeButtonInfo = {
    ...homeButtons,
    ...(event !== 'anniversary' && {
      attendanceEvent: { imagePath: `/content/calendar/${event}-icon.png` },
    }),
  };
  return Object.fromEntries(
    Object.entries(buttons).filter(([key]) => {
      const season = seasons[key as HomeButtonKey];
      return !season || season.months.includes(month) || isOn(season.onWith);
    }),
  );
};
