import { BackHandlers } from './BackHandlers';
import type * as Contract from './contract';

const handlers = new BackHandlers();

/**
 * The entries of the browser's history that the game lays over its first one. The back button leaves one
 * of them instead of the game. They are two, since a second press may come before the first was heard.
 */
const HELD = 2;

const levelOf = (state: { glacette?: number } | null) => Number(state?.glacette ?? 0);

let level = levelOf(window.history.state);
/** Those from before a reload are still there. */
let isMade = level === HELD;

/**
 * Chrome passes over all entries of a page that adds one without a touch, and after a press of the back
 * button no earlier touch counts. So they are made once, and then gone back to.
 */
const hold = () => {
  if (isMade) window.history.go(HELD - level);
  else while (level < HELD) window.history.pushState({ glacette: ++level }, '');
  isMade = true;
};

for (const touch of ['touchend', 'click'])
  window.addEventListener(touch, () => level < HELD && hold(), { capture: true });

window.addEventListener('popstate', ({ state }) => {
  const isPress = levelOf(state) < level;
  level = levelOf(state);
  if (isPress && !handlers.press()) window.history.back();
  else if (level < HELD) hold();
});
window.addEventListener(
  'keydown',
  ({ key, repeat, isComposing }) => {
    if (key === 'Escape' && !repeat && !isComposing) handlers.press();
  },
  // A text field keeps its keys from everybody above it.
  { capture: true },
);

export const Back: Contract.Back = {
  handle: (handler) => handlers.add(handler),
  press: () => handlers.press(),
};
