// More things to stand on the desk, 20:21 like the streaming set: five pieces each, on the same five spots.
import { pet } from '../cast/animals.ts';
import { at, flat, juicy, type Mark, oval, type Picture, piece, place } from '../draw/index.ts';
import { fruitAt } from '../foods/fruit.ts';
import { coinIcon, gemIcon } from '../interface/currency.ts';

/** x, foot and width of each spot. The two at the back reach over the desk's edge. */
const SPOTS = {
  backLeft: [38, 124, 74],
  backRight: [300, 124, 70],
  middle: [166, 206, 96],
  right: [284, 220, 74],
  front: [76, 262, 70],
} as const;

/** The same things close together, as the shop shows them. */
const ON_SHELF = {
  backLeft: [62, 106, 86],
  backRight: [198, 106, 86],
  middle: [130, 158, 104],
  right: [208, 198, 84],
  front: [54, 198, 80],
} as const;

/**
 * Both tables of spots and the sets in DESK_SETS are checked against these keys. A spot added to
 * SPOTS is a type error until every set has a thing for it and ON_SHELF has numbers for it.
 */
type Spot = keyof typeof SPOTS;
/**
 * Draws itself for a given size round the point 0, 0, which is the middle of its foot. `standing`
 * moves that point to the spot, so a thing must straddle x 0 and rise into negative y.
 */
type Thing = (size: number) => Mark;

/**
 * With size 96 the piece is set at y -44.16, a little less than half its size above the foot. x
 * stays 0 because `piece` is given its middle, while `place` further down needs half the width
 * taken off.
 */
const drawn =
  (name: string, turn = 0): Thing =>
  (size) =>
    juicy(1.5, '#7d4038', piece(name, 0, -size * 0.46, size, turn));

/**
 * The left edge is half of the width 1.32, which keeps the animal centred on the spot. At size 74
 * it is 97.68 wide and starts at -48.84, so it is broader than the size that the spot names.
 */
const plush =
  (...look: Parameters<typeof pet>): Thing =>
  (size) =>
    place(pet(...look), -size * 0.66, -size * 1.24, size * 1.32);

/**
 * `satisfies` checks that each set fills all five spots and still keeps the names of the sets as
 * exact keys. The entries are functions, so one set serves both the desk and the shelf, each with
 * its own sizes.
 */
export const DESK_SETS = {
  'tea-party': {
    backLeft: drawn('teapot'),
    backRight: drawn('bouquet'),
    middle: drawn('shortcake'),
    right: drawn('teacup-without-handle'),
    front: drawn('cookie'),
  },
  plushies: {
    backLeft: plush('bunny', 'idle'),
    backRight: plush('frog', 'shine'),
    middle: drawn('teddy-bear'),
    right: drawn('crayon', -20),
    front: plush('duck', 'idle'),
  },
  garden: {
    backLeft: drawn('potted-plant'),
    backRight: drawn('sunflower'),
    middle: drawn('tulip'),
    right: drawn('cactus'),
    // Two berries share the spot, and the second is painted over the first. At size 70 they are 49
    // and 42 large, at x -14 and 21.
    front: (size) =>
      fruitAt('strawberry', -size * 0.2, -size * 0.4, size * 0.7) +
      fruitAt('strawberry', size * 0.3, -size * 0.26, size * 0.6, false, 50),
  },
  treasure: {
    backLeft: drawn('trophy'),
    backRight: drawn('crown'),
    middle: (size) => place(gemIcon(), -size / 2, -size * 0.92, size),
    right: (size) => place(coinIcon(), -size / 2, -size * 0.9, size),
    front: (size) => place(gemIcon('#ff8fc0'), -size / 2, -size * 0.92, size),
  },
  music: {
    backLeft: drawn('guitar', 12),
    backRight: drawn('trumpet', -8),
    middle: drawn('musical-keyboard'),
    right: drawn('headphone'),
    front: drawn('drum'),
  },
  games: {
    backLeft: drawn('television'),
    backRight: drawn('joystick'),
    middle: drawn('video-game'),
    right: drawn('popcorn'),
    front: drawn('game-die', 10),
  },
  seaside: {
    backLeft: drawn('sailboat'),
    backRight: drawn('tropical-fish'),
    middle: drawn('shaved-ice'),
    right: drawn('spiral-shell'),
    front: drawn('crab'),
  },
  space: {
    backLeft: drawn('rocket'),
    backRight: drawn('ringed-planet'),
    middle: drawn('crystal-ball'),
    right: drawn('flying-saucer'),
    front: drawn('star', -10),
  },
  birthday: {
    backLeft: drawn('balloon'),
    backRight: drawn('party-popper', 8),
    middle: drawn('birthday-cake'),
    right: drawn('wrapped-gift'),
    front: drawn('lollipop', -24),
  },
  bakery: {
    backLeft: drawn('baguette-bread'),
    backRight: drawn('honey-pot'),
    middle: drawn('pancakes'),
    right: drawn('croissant'),
    front: drawn('doughnut'),
  },
  studio: {
    backLeft: drawn('nesting-dolls'),
    backRight: drawn('camera', -6),
    middle: drawn('artist-palette'),
    right: drawn('paintbrush', 12),
    front: drawn('yarn'),
  },
} satisfies Record<string, Record<Spot, Thing>>;

/**
 * The order of the keys in `spots` is the order of painting: the back ones come first, so nearer
 * things cover them. Reordering a table changes what overlaps; the order inside a set does not
 * matter.
 */
const standing = (
  things: Record<Spot, Thing>,
  spots: Record<Spot, readonly [number, number, number]>,
): Mark =>
  (Object.keys(spots) as Spot[])
    .map((spot) => {
      // The shadow is centred on the foot itself and comes before its own thing, which therefore
      // stands on it. For the middle spot at size 96 its radii are 44.16 and 12.48.
      const [x, foot, size] = spots[spot];
      return (
        flat(oval(x, foot, size * 0.46, size * 0.13), '#8a3a3a', undefined, 0, 0.2) +
        at(x, foot, {}, things[spot](size))
      );
    })
    .join('');

/**
 * SPOTS is measured in the units of this canvas. Another width or height here needs the spots
 * moved as well.
 */
export const deskSet = (things: Record<Spot, Thing>): Picture => ({
  width: 337.6,
  height: 354.5,
  marks: standing(things, SPOTS),
});

/**
 * The lowest feet stand at 198. The shadow under the right one, at size 84, ends at 208.92, so a
 * larger size there would soon be cut off by the height of 210.
 */
export const deskSetOnShelf = (things: Record<Spot, Thing>): Picture => ({
  width: 260,
  height: 210,
  marks: standing(things, ON_SHELF),
});
