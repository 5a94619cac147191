import type { Sky } from '../../../engine/Sky';
import { StarEntity } from '../../../play/show/gauge/StarEntity';
import { traySize } from '../tray';
import { TRAY } from './lunchTable';

export const STARS = 90;

/** More and more stars rise from an empty rainbow tray: something is about to happen. */
export const shine = (sky: Sky) => {
  const { width, height } = traySize(TRAY.unit);
  for (let i = 0; i < STARS; i += 1) {
    const x = TRAY.middle + (Math.random() - 0.5) * width;
    const y = TRAY.top + Math.random() * height;
    const drift = 0.3 * (Math.random() - 0.5);
    sky.toss(new StarEntity(x, y, drift), { delay: 3600 * Math.sqrt(i / STARS) });
  }
};
