import type * as Contract from './contract';

const FADE = 200;

const find = () => document.querySelector('#splash:not(.leaving)');

/** It stands in public/index.html. */
export const Splash: Contract.Splash = {
  isUp: () => find() !== null,
  hide() {
    const splash = find();
    if (!splash) return;
    splash.classList.add('leaving');
    const fading = splash.animate?.({ opacity: [1, 0] }, { duration: FADE, fill: 'forwards' });
    if (fading) fading.onfinish = () => splash.remove();
    else splash.remove();
  },
};
