import type { Off } from '../../platform/contract';
import { Listeners } from '../../platform/Listeners';

/** What is quicker shows no mark. */
const MARK_COMES = 2000;

const changes = new Listeners();
let marks = 0;

/** Whether the mark is up. For `useSyncExternalStore`. */
export const waitingMark = {
  subscribe: (onChange: () => void) => changes.add(onChange),
  isShown: () => marks > 0,
};

/** The game waits from now on, and after a while shows that it does, until the returned function is called. */
export const markWaiting = (delay = MARK_COMES): Off => {
  let own = 0;
  const set = (number: 0 | 1) => {
    marks += number - own;
    own = number;
    changes.tell();
  };
  const timer = setTimeout(() => set(1), delay);
  return () => {
    clearTimeout(timer);
    set(0);
  };
};
