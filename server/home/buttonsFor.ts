import type { HomeButtonInfo, HomeButtonKey } from '../../src/api/HomeButtonInfo';
import { eventFor } from '../attendance/events';
import { homeButtons, seasons } from '../built';
import type { Call } from '../core/area';
import { today } from '../core/today';
import { openingDays } from './openingDays';

const CHRISTMAS_LUNCH = {
  imagePath: '/content/lunch/home-button.webp',
  theme: 'christmas',
  loadingScreenImagePath: '/content/lunch/canteen-christmas.webp',
};

const keysOf = (buttons: HomeButtonInfo) => Object.keys(buttons) as HomeButtonKey[];

/** The buttons of this version that the player finds on Home today. */
export const buttonsFor = (call: Call<unknown>): HomeButtonInfo => {
  const { player, now, isOn } = call;
  const month = Number(today(player, now).date.slice(5, 7));
  const event = eventFor(call)?.name ?? 'anniversary';
  const buttons: HomeButtonInfo = {
    ...homeButtons,
    ...(isOn('christmasLunch') && { lunch: CHRISTMAS_LUNCH }),
    ...(event !== 'anniversary' && {
      attendanceEvent: { imagePath: `/content/calendar/${event}-icon.webp` },
    }),
  };
  const isInSeason = (key: HomeButtonKey) => {
    const season = seasons[key];
    return !season || season.months.includes(month) || isOn(season.onWith);
  };
  return Object.fromEntries(
    keysOf(buttons).flatMap((key) => {
      const opening = openingDays[key] ?? 1;
      const isOpen = opening <= player.day || isOn('allGames');
      return isOpen && isInSeason(key)
        ? [[key, { ...buttons[key], isNew: opening === player.day }]]
        : [];
    }),
  );
};
