import type { HomeButtonInfo, HomeButtonKey } from '../../src/api/HomeButtonInfo';
import { homeButtons, seasons } from '../built';
import type { Call } from '../core/area';
import { today } from '../core/today';

/** The buttons of this version that the player finds on Home today. */
export const buttonsFor = ({ player, now, isOn }: Call<unknown>): HomeButtonInfo => {
  const month = Number(today(player, now).date.slice(5, 7));
  return Object.fromEntries(
    Object.entries(homeButtons).filter(([key]) => {
      const season = seasons[key as HomeButtonKey];
      return !season || season.months.includes(month) || isOn(season.onWith);
    }),
  );
};
