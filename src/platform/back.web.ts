import { BackHandlers } from './BackHandlers';
import type * as Contract from './contract';

const handlers = new BackHandlers();

/** The browser's back button leaves this entry of its history instead of the game. */
const holdPage = () => window.history.pushState({ glacette: true }, '');

holdPage();
window.addEventListener('popstate', () => {
  if (handlers.press()) holdPage();
  else window.history.back();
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
