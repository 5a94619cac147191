import { Filter, useFilter } from '../../contexts/FilterContext';

/** The canteen is decorated, and everything in it is reported under other names. */
export const useIsChristmas = () => useFilter().lunchFilter === Filter.Christmas;
