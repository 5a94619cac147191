import { CHAT_INVITATION } from '../plays/skewer.ts';

/** A game in the middle of play, with a finger that is never quiet. */
export interface Scene {
  name: string;
  /** `/?dev=NAME` opens it. */
  screen: string;
  /** A text or a label that is there as soon as it can be played. */
  ready: string;
  /** How long it takes from then on until there is something to do, in ms. */
  wait?: number;
  /** What is carried to its place first, from where to where, in shares of the stage. */
  carries?: (readonly [x: number, y: number])[][];
  /** What has to be opened before the finger comes, each time, by its label. */
  opens?: string;
  /** Where the finger is, in shares of the stage. It comes down at 0 ms and stays down. */
  finger(ms: number): [x: number, y: number];
}

/** Each game adds its own, and `npm run bench play` compares it with the same pictures moved by hand. */
export const SCENES: Scene[] = [
  {
    name: 'The skewer show',
    screen: 'GlacetteEating',
    ready: CHAT_INVITATION,
    // A skewer past an open mouth.
    finger: (ms) =>
      ms === 0 ? [0.47, 0.65] : [0.5 + 0.2 * Math.sin(ms / 110), 0.57 - 0.05 * Math.cos(ms / 110)],
  },
  {
    name: 'The fan meeting',
    screen: 'FanSignGamePlay',
    ready: '0/7',
    // Circles on the board.
    finger: (ms) => [0.5 + 0.2 * Math.sin(ms / 90), 0.81 + 0.06 * Math.cos(ms / 90)],
  },
  {
    name: 'The show for two',
    screen: 'CollabEating',
    ready: '[Live] Let’s Collab!',
    // From one mouth to the other and back, below both.
    finger: (ms) =>
      ms === 0 ? [0.4, 0.6] : [0.5 + 0.3 * Math.sin(ms / 160), 0.6 - 0.03 * Math.cos(ms / 110)],
  },
  {
    name: "The store's show",
    screen: 'ConvenienceEating',
    ready: 'Mini-Mart BEST Combos Reveal LIVE',
    // The first round opens the package, and the others eat.
    finger: (ms) => (ms === 0 ? [0.5, 0.63] : [0.46 + 0.01 * Math.sin(ms / 80), 0.61]),
  },
  {
    name: 'The Christmas market',
    screen: 'ChristmasStand',
    ready: '0/3',
    // The street is pulled to and fro.
    finger: (ms) => (ms === 0 ? [0.9, 0.12] : [0.5 + 0.4 * Math.cos(ms / 300), 0.12]),
  },
  {
    name: 'Soap in the snowy spring',
    screen: 'HotSpring',
    ready: '<<  SKIP',
    wait: 8000,
    // Onto the soap, wherever its basket is by now, and up to the head.
    finger: (ms) =>
      ms < 300
        ? [0.95 - ms / 450, 0.805]
        : [0.465 + 0.08 * Math.sin(ms / 70), 0.634 + 0.02 * Math.cos(ms / 110)],
  },
  {
    name: "The canteen's show",
    screen: 'LunchEating',
    ready: '0 / 100',
    // A bite off a hot dog in the first round lets winged foods rise in all others.
    finger: (ms) => (ms === 0 ? [0.74, 0.73] : [0.46 + 0.01 * Math.sin(ms / 80), 0.5]),
  },
  {
    name: "The canteen's counter",
    screen: 'LunchScoop',
    ready: 'Octopus Sausages',
    // A scoop in the hand, which drags the row of stands along.
    finger: (ms) => [0.65 - 0.25 * (1 - Math.cos(ms / 250)), 0.28],
  },
  {
    name: 'The mini mart',
    screen: 'MiniMartStand',
    ready: 'Sprinkle Donut',
    wait: 4000,
    // A donut over the basket, from one hollow to the next.
    finger: (ms) =>
      ms === 0 ? [0.7, 0.16] : [0.5 + 0.25 * Math.sin(ms / 200), 0.85 + 0.06 * Math.cos(ms / 130)],
  },
  {
    name: 'A scoop of ice cream',
    screen: 'ParfaitIcecream',
    ready: 'Strawberry',
    opens: 'Strawberry',
    // Fast circles through the whole tub.
    finger: (ms) => [0.5 + 0.2 * Math.sin(ms / 70), 0.36 + 0.1 * Math.cos(ms / 90)],
  },
  {
    name: 'Three sticks on the fire',
    screen: 'GrillFireRevamp',
    ready: 'Octopus Sausage, Sweet Corn',
    wait: 4000,
    carries: [0.33, 0.52, 0.7].map((x) => [
      [x, 0.9],
      [0.5, 0.5],
    ]),
    // The middle one is rubbed on the iron.
    finger: (ms) => [0.5 + 0.08 * Math.sin(ms / 100), 0.48],
  },
  {
    name: 'The feast at the camp',
    screen: 'GrillEating',
    ready: '0 / 70',
    wait: 4000,
    finger: (ms) => (ms === 0 ? [0.5, 0.76] : [0.46 + 0.01 * Math.sin(ms / 80), 0.61]),
  },
  {
    name: 'The photo chase',
    screen: 'CatchPhotoGame',
    ready: 'Shutter',
    // The mascot runs by himself until his photo is taken.
    finger: () => [0.9, 0.05],
  },
  {
    name: 'The puzzle',
    screen: 'Puzzle',
    ready: 'Drag the pieces into place!',
    finger: (ms) =>
      ms === 0 ? [0.5, 0.72] : [0.5 + 0.3 * Math.sin(ms / 130), 0.65 - 0.1 * Math.cos(ms / 130)],
  },
];
