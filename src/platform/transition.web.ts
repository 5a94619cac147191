import { flushSync } from 'react-dom';
import type * as Contract from './contract';

const DURATION = 250;

/** The old screen stands still for so long at most, until the new one has its pictures. */
const PATIENCE = 400;

const style = document.createElement('style');
document.head.append(style);

/** The picture of the old screen fades over the new one, which is there and at work already. */
const css = (animation: string, duration: number) => `
::view-transition { pointer-events: none; }
::view-transition-group(*), ::view-transition-old(*), ::view-transition-new(*) {
  animation-duration: ${duration}ms;
}
${
  animation === 'fade_from_bottom'
    ? `@keyframes rise { from { opacity: 0; transform: translateY(8%); } }
::view-transition-new(root) { animation-name: rise; animation-timing-function: ease-out; }
::view-transition-old(root) { animation: none; }`
    : ''
}`;

const picturesThere = () => {
  const missing = [...document.images].filter(({ complete }) => !complete);
  const limit = new Promise((resolve) => setTimeout(resolve, PATIENCE));
  return Promise.race([Promise.allSettled(missing.map((image) => image.decode())), limit]);
};

/** Browsers without view transitions change at once. */
export const transition: Contract.Transition = (
  change,
  { animation = 'fade', duration = DURATION } = {},
) => {
  if (animation === 'none' || !document.startViewTransition) return change();
  style.textContent = css(animation, duration);
  const { ready } = document.startViewTransition(() => {
    flushSync(change);
    return picturesThere();
  });
  // A newer change takes over, or the page is hidden: the screen has changed all the same.
  ready.catch(() => {});
};
