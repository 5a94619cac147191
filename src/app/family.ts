import type { ComponentType } from 'react';
import type { RouteName } from '../kit/navigation';
import { loadSharedCode } from '../platform/sharedCode';
import type { Game } from './steps/Step';

interface Options {
  /** Whether a swipe from the edge goes back. It does unless a row says no. */
  gestureEnabled?: boolean;
  /** "fade" unless a row says otherwise. */
  animation?: 'fade' | 'fade_from_bottom' | 'none';
  /** In ms. */
  animationDuration?: number;
  /** Home shows it, in place of the navigator. */
  liesOverHome?: true;
}

export interface Route extends Options {
  name: RouteName;
  getScreen: () => ComponentType;
  /** Fetches the screen's code. Nothing once it is there, nor where it came with the start. */
  load?: () => Promise<void> | undefined;
  /** Those of its family: known once its code is there. */
  getGames?: () => readonly Game[];
}

type Screens = { readonly [Name in RouteName]?: ComponentType } & {
  readonly games?: readonly Game[];
};

/**
 * Screens whose code comes in one file, when the first of them opens or while Home is at rest. What
 * two families share comes with the first of them, in a file for all.
 */
export const family = <Members extends Screens>(fetch: () => Promise<Members>) => {
  let members: Members | undefined;
  let coming: Promise<void> | undefined;

  const load = () => {
    if (members) return;
    coming ??= Promise.all([loadSharedCode(), fetch()])
      .then(([, all]) => {
        members = all;
      })
      .finally(() => {
        // The next one who needs it tries again.
        coming = undefined;
      });
    return coming;
  };

  return (name: keyof Members & RouteName, options?: Options): Route => ({
    ...options,
    name,
    load,
    getGames: () => members?.games ?? [],
    getScreen: () => {
      const screen = members?.[name];
      if (!screen) throw new Error(`${name} was opened without its code`);
      return screen;
    },
  });
};
