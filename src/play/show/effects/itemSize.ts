import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';

/** Of one picture of a shower: up to half as large or small again as the effect asks for. */
export const itemSize = (size: number) => {
  const sense = Math.random() < 0.5 ? -1 : 1;
  const scale = 0.1 * size * (1 + sense * Math.random() * 0.5);
  return { width: SCREEN_WIDTH * scale, height: SCREEN_HEIGHT * scale };
};
