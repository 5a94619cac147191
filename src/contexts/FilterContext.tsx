import {
  createContext,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
  useContext,
  useMemo,
  useState,
} from 'react';

/** The season that something is dressed in. */
export enum Filter {
  None = 'none',
  Halloween = 'halloween',
  Christmas = 'christmas',
}

type SetFilter = Dispatch<SetStateAction<Filter>>;

interface Filters {
  filter: Filter;
  setFilter: SetFilter;
  parfaitFilter: Filter;
  setParfaitFilter: SetFilter;
  lunchFilter: Filter;
  setLunchFilter: SetFilter;
}

const ignore = () => {};

const FilterContext = createContext<Filters>({
  filter: Filter.None,
  setFilter: ignore,
  parfaitFilter: Filter.None,
  setParfaitFilter: ignore,
  lunchFilter: Filter.None,
  setLunchFilter: ignore,
});

export const useFilter = () => useContext(FilterContext);

export const FilterContextProvider = ({ children }: { children: ReactNode }) => {
  const [filter, setFilter] = useState(Filter.None);
  const [parfaitFilter, setParfaitFilter] = useState(Filter.None);
  const [lunchFilter, setLunchFilter] = useState(Filter.None);
  const filters = useMemo(
    () => ({ filter, setFilter, parfaitFilter, setParfaitFilter, lunchFilter, setLunchFilter }),
    [filter, parfaitFilter, lunchFilter],
  );
  return <FilterContext value={filters}>{children}</FilterContext>;
};
