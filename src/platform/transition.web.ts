import { flushSync } from 'react-dom';
import type * as Contract from './contract';
import { Splash } from './splash';

const DURATION = 250;

/** The old screen stands still for so long at most, until the new one is ready and has its pictures. */
const PATIENCE = 400;
const LOOK = 20;

/** The second tap of a double tap was meant for the old screen. */
const DOUBLE_TAP = 130;

const style = document.createElement('style');
document.head.append(style);

/**
 * A picture of the old screen fades away over the new one. Of the new one no picture is taken: a
 * browser lets nothing be pressed that it shows as a picture.
 */
const css = (duration: number) => `
:root { view-transition-name: none; }
#root.old { view-transition-name: old-screen; }
::view-transition { pointer-events: none; animation: shut ${DOUBLE_TAP}ms; }
::view-transition-old(old-screen) { animation-duration: ${duration}ms; }
@keyframes shut { from, to { pointer-events: auto; } }`;

/** The upper edge stays where it is: nothing lies behind the new screen, and a bare strip would flash. */
const RISE = [
  { transform: 'scale(1.08)', transformOrigin: 'top' },
  { transform: 'none', transformOrigin: 'top' },
];

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** Else a quick line would show an empty ground between two screens. */
const screenThere = async (page: HTMLElement) => {
  let left = PATIENCE;
  for (; left > 0 && page.querySelector('[aria-busy="true"]'); left -= LOOK) await pause(LOOK);
  const missing = [...document.querySelectorAll('img')].filter(({ complete }) => !complete);
  await Promise.race([Promise.allSettled(missing.map((image) => image.decode())), pause(left)]);
};

/** Browsers without view transitions change at once. */
export const transition: Contract.Transition = (
  change,
  { animation = 'fade', duration = DURATION } = {},
) => {
  const page = document.getElementById('root');
  // The old screen's picture would lie over the splash, which has hidden it so far.
  const isAtOnce = animation === 'none' || Splash.isUp();
  if (isAtOnce || !page || !document.startViewTransition) return change();
  style.textContent = css(duration);
  page.classList.add('old');
  const { ready } = document.startViewTransition(() => {
    flushSync(change);
    page.classList.remove('old');
    return screenThere(page);
  });
  ready
    .then(() => {
      if (animation === 'fade_from_bottom') page.animate(RISE, { duration, easing: 'ease-out' });
    })
    // A newer change takes over, or the page is hidden: the screen has changed all the same.
    .catch(() => {});
};
