import { useSyncExternalStore } from 'react';
import { Listeners } from '../platform/Listeners';

let isFree = true;
const changed = new Listeners();

const set = (next: boolean) => {
  isFree = next;
  changed.tell();
};

/**
 * On a slow line the game's first screen would share it with all that can't be seen yet. So that
 * waits here: music, other screens, the pet's further pictures.
 */
export const Line = {
  reserve: () => set(false),
  free: () => set(true),
  /** At once where it is free already. */
  whenFree: (then: () => void) => {
    if (isFree) {
      then();
      return () => {};
    }
    const off = changed.add(() => {
      if (!isFree) return;
      off();
      then();
    });
    return off;
  },
};

const watch = (onChange: () => void) => changed.add(onChange);

export const useIsLineFree = () => useSyncExternalStore(watch, () => isFree);
