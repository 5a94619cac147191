import type { FloatingPicture } from '../../../api/HotSpringAPI';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';
import type { Point, Size } from '../../../platform/contract';

export interface Toy extends Point, Size {
  picture: string;
  /** How far it drifts, and back. */
  drift: Point;
}

type Box = Point & Size;

const COUNT = Math.ceil(0.04 * SCREEN_HEIGHT);
/** If the bath is so full that no place turns up, the last one will do. */
const TRIES = 50;
/** What each toy keeps for itself. More would leave no room. */
const OWN = 0.045 * SCREEN_HEIGHT;

const meet = (one: Box, other: Box) =>
  one.x < other.x + other.width &&
  other.x < one.x + one.width &&
  one.y < other.y + other.height &&
  other.y < one.y + one.height;

/** The band of water in which somebody sits. `bather` has its middle at x and y. */
export const roomFor = (
  bather: Box,
  [width, top, height]: readonly [number, number, number],
): Box => ({
  x: bather.x - (width * bather.width) / 2,
  y: bather.y + top * bather.height,
  width: width * bather.width,
  height: height * bather.height,
});

const findPlace = (shore: number, taken: readonly Box[]): Point => {
  let place = { x: 0, y: 0 };
  for (let i = 0; i < TRIES; i += 1) {
    const [from, to] = [1.35 * shore, SCREEN_HEIGHT - 0.05 * shore];
    place = {
      x: (0.01 + 0.89 * Math.random()) * SCREEN_WIDTH,
      y: from + (to - from) * Math.random(),
    };
    const probe = { ...place, width: 0.05 * SCREEN_WIDTH, height: 0.05 * SCREEN_HEIGHT };
    if (!taken.some((room) => meet(probe, room))) break;
  }
  return place;
};

/** All over the water from below the `shore`, and away from those who sit there. The last one is nearest. */
export const scatterToys = (
  pictures: readonly FloatingPicture[],
  shore: number,
  taken: readonly Box[],
): Toy[] => {
  const rooms = [...taken];
  const toys = Array.from({ length: COUNT }, () => {
    const { x, y } = findPlace(shore, rooms);
    rooms.push({ x, y, width: OWN, height: OWN });
    const picture = pictures[Math.floor(Math.random() * pictures.length)];
    const usual = (0.2 + 0.05 * Math.random()) * SCREEN_HEIGHT;
    const height = ((picture?.size ?? 0) / 1000) * usual;
    return {
      x,
      y,
      height,
      width: (height * (picture?.width ?? 1)) / (picture?.height ?? 1),
      picture: picture?.effectImage ?? '',
      drift: {
        x: 0.04 * (Math.random() - 0.5) * SCREEN_WIDTH,
        y: 0.04 * (Math.random() - 0.5) * SCREEN_HEIGHT,
      },
    };
  });
  return toys.sort((one, other) => one.y + one.height / 2 - (other.y + other.height / 2));
};
