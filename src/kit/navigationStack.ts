import {
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import type { Off } from '../platform/contract';
import type { RouteParameters } from './navigation';

export const navigationRef = createNavigationContainerRef<RouteParameters>();

/** The open screens from bottom to top. */
export const getNavigationStack = () => {
  const names: string[] = [];
  if (!navigationRef.isReady()) return names;
  let state: NavigationState | PartialState<NavigationState> | undefined =
    navigationRef.getRootState();
  while (state?.routes) {
    for (const route of state.routes) names.push(route.name);
    state = state.routes[state.index ?? 0]?.state;
  }
  return names;
};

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
  const top = navigationRef.getCurrentRoute()?.key;
  const off = navigationRef.addListener('state', () => {
    if (navigationRef.getRootState()?.routes.some(({ key }) => key === top)) return;
    off();
    then();
  });
  return off;
};
