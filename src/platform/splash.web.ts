import type * as Contract from './contract';

const FADE = 200;

const find = () => document.getElementById('splash');

/** It stands in public/index.html. */
export const Splash: Contract.Splash = {
  isUp: () => find() !== null,
  hide() {
    const splash = find();
    if (!splash) return;
    splash.removeAttribute('id');
    const fading = splash.animate?.({ opacity: [1, 0] }, { duration: FADE, fill: 'forwards' });
    if (fading) fading.onfinish = () => splash.remove();
    else splash.remove();
  },
};
