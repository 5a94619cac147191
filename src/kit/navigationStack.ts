import { createNavigationContainerRef } from '@react-navigation/native';
import type { Off } from '../platform/contract';
import type { RouteParameters } from './navigation';

export const navigationRef = createNavigationContainerRef<RouteParameters>();

/** From bottom to top. What lies over Home is one, too. */
const openScreens = () => {
  const routes = (navigationRef.isReady() && navigationRef.getRootState()?.routes) || [];
  return routes.flatMap(({ key, name, params }) => {
    const over = (params as RouteParameters['Home'])?.over;
    return [{ key, name }, ...(over ? [{ key: `${key} ${over}`, name: over }] : [])];
  });
};

export const getNavigationStack = () => openScreens().map(({ name }) => name);

/** Runs `then` once, as soon as Home is on top. */
export const whenHome = (then: () => void): Off => {
  const look = () => {
    if (getNavigationStack().at(-1) !== 'Home') return;
    off();
    then();
  };
  const off = navigationRef.addListener('state', look);
  look();
  return off;
};

/** Runs `then` once, when the screen that is now on top has closed. */
export const whenClosed = (then: () => void): Off => {
  if (!navigationRef.isReady()) return () => {};
  const top = openScreens().at(-1)?.key;
  const off = navigationRef.addListener('state', () => {
    if (openScreens().some(({ key }) => key === top)) return;
    off();
    then();
  });
  return off;
};
