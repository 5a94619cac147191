import type { FairyLight } from '../../kit/widgets/FairyLights';
import { onPicture } from '../../play/room/onPicture';

const COLORS = ['255, 224, 138', '255, 159, 156', '169, 240, 208', '169, 205, 248'];

/** From the left eaves of a hut over its top: across, down, and the color. Hundredths of its width. */
const ROOF = [
  [5.7, 38.9, 0],
  [15.1, 33.4, 1],
  [24.6, 28, 2],
  [34, 22.6, 3],
  [66, 22.6, 1],
  [75.4, 28, 0],
  [84.9, 33.4, 3],
  [94.3, 38.9, 2],
] as const;

/** The lights of a hut that is so wide. */
export const hutBulbs = (width: number): FairyLight[] =>
  ROOF.map(([x, y, color]) => ({
    x: (x * width) / 100,
    y: (y * width) / 100,
    color: COLORS[color],
  }));

const PARLOUR = 13;

/** Those under the parlour's ceiling, on the stage. */
export const parlourBulbs: FairyLight[] = Array.from({ length: PARLOUR }, (_, i) => {
  const along = (i + 0.5) / PARLOUR;
  const sag = 139 * along * (1 - along);
  return { ...onPicture(404 * along - 7, 118 + sag), color: COLORS[i % 4] };
});
