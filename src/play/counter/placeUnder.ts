import type { Point, Size } from '../../platform/contract';

export type Box = Point & Size;

/** What a held thing is dropped with: the middle of its lower half. `x` and `y` are its centre. */
const probeOf = ({ x, y, width, height }: Box): Box => ({
  x: x - width / 4,
  y,
  width: width / 2,
  height: height / 2,
});

const overlap = (a: Box, b: Box) =>
  a.x < b.x + b.width && a.x + a.width > b.x && a.y < b.y + b.height && a.y + a.height > b.y;

const distance = (a: Box, b: Box) =>
  Math.hypot(a.x + a.width / 2 - b.x - b.width / 2, a.y + a.height / 2 - b.y - b.height / 2);

/**
 * The place that a held thing would fall on: of those that it touches the nearest, and of equally near ones
 * the first. Places begin at their upper left corner, and `held` has its centre.
 */
export const placeUnder = <Place extends Box>(
  places: readonly Place[],
  held: Box,
): Place | undefined => {
  const probe = probeOf(held);
  return places
    .filter((place) => overlap(probe, place))
    .reduce<Place | undefined>(
      (best, place) => (best && distance(best, probe) <= distance(place, probe) ? best : place),
      undefined,
    );
};
