import { ViewerDisplayEntity } from '../../play/show/live/ViewerDisplayEntity';

/** A show with a guest begins small and is found by more and more. `count` comes from the screen before. */
export const collabViewers = (count = 1000 + Math.floor(100_000 * Math.random())) =>
  new ViewerDisplayEntity(count, 10_000);
