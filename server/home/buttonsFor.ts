import type { HomeButtonInfo, HomeButtonKey } from '../../src/api/HomeButtonInfo';
import { eventFor } from '../attendance/events';
import { homeButtons, seasons } from '../built';
import type { Call } from '../core/area';
import { today } from '../core/today';
import { isGameOn } from './gamesOn';

/** So many buttons stand between the shops and the desk. */
const PLACES = 3;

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
  const inSeason = Object.entries(buttons).filter(([key]) => {
    const season = seasons[key as HomeButtonKey];
    return !season || season.months.includes(month) || isOn(season.onWith);
  });
  if (isOn('allGames')) return Object.fromEntries(inSeason);
  const events = inSeason.filter(([key]) => key in seasons || key === 'attendanceEvent');
  // A quest may lead to the quick games: with two of them there is always one that it knows.
  const places = Math.max(2, PLACES - events.length);
  return Object.fromEntries(inSeason.filter(([key]) => isGameOn(key, player.day, places)));
};
