import { useEffect } from 'react';
import { useAuth } from '../../contexts/AuthContext';
import { Filter, useFilter } from '../../contexts/FilterContext';

const seasonOf = (theme?: string) =>
  theme?.toLowerCase() === Filter.Christmas ? Filter.Christmas : Filter.None;

/** Dresses the lunch tray and the parfait for the season that the server names on their buttons. */
export const useSeasons = () => {
  const { lunch, parfait } = useAuth().homeButtonInfo;
  const { setLunchFilter, setParfaitFilter } = useFilter();
  const lunchSeason = seasonOf(lunch?.theme);
  const parfaitSeason = seasonOf(parfait?.theme);
  useEffect(() => setLunchFilter(lunchSeason), [setLunchFilter, lunchSeason]);
  useEffect(() => setParfaitFilter(parfaitSeason), [setParfaitFilter, parfaitSeason]);
};
