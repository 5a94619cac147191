import { BiteType, GrillFoodType } from '../../src/api/enums';
import type { GrillFood, GrillMergeIngredient, MergedFoodInfo } from '../../src/api/GrillFood';
import { translations } from '../core/words';
import { file, leaping, series } from './foods';

type Point = [x: number, y: number];

interface Feast {
  id: number;
  picture: string;
  en: string;
  ko: string;
  texture: string;
  emoji: string;
  /** For each bite. */
  gaugeAmount: number;
  /** How it is taken from the table: in so many portions of so many bites. */
  portions: number;
  /** Where each bite of a portion is taken, from the middle of what is held. */
  bites: Point[];
  handSize: number;
  /** Its portions look different. */
  isVaried?: boolean;
  /** What lies on the grate for it. */
  parts: Part[];
}

type Part = [
  picture: string,
  place: Point,
  size: number,
  ratio: Point,
  rotation: number,
  canFlip?: 'turns' | '',
  leaps?: 'fat',
];

const IN_TWO_BITES: Point[] = [
  [0.12, -0.18],
  [-0.08, 0],
];

// biome-ignore format: a table is read in columns
const feasts: Feast[] = [
  {
    id: 51, picture: 'camp-burger', en: 'Campfire Burger', ko: '모닥불 버거',
    texture: 'soft', emoji: '🍔,🔥,🤤', gaugeAmount: 12,
    portions: 1, bites: [[0.08, -0.07], [0.04, -0.06], [-0.06, 0.06], [-0.08, 0.07]], handSize: 190,
    parts: [
      ['bun',         [215, 440], 185, [222, 146],  -6, 'turns'],
      ['bun',         [520, 440], 185, [222, 146],   6, 'turns'],
      ['patty',       [230, 210], 200, [214, 146],   4, 'turns', 'fat'],
      ['tomato',      [560, 200], 210, [196, 186],  -5],
    ],
  },
  {
    id: 36, picture: 'smore-pan', en: "S'more Pan", ko: '스모어 팬',
    texture: 'gooey', emoji: '🍫,☁️,🥰', gaugeAmount: 8,
    portions: 4, bites: IN_TWO_BITES, handSize: 140,
    parts: [
      ['cracker',     [250, 430], 200, [198, 186],  -6, 'turns'],
      ['marshmallow', [580, 430], 200, [172, 178],   6, 'turns'],
      ['chocolate',   [230, 210], 180, [240, 156],   4],
      ['strawberry',  [590, 200], 205, [188, 196],   8],
    ],
  },
  {
    id: 96, picture: 'fondue', en: 'Campfire Fondue', ko: '모닥불 퐁듀',
    texture: 'gooey', emoji: '🧀,🫕,😍', gaugeAmount: 8,
    portions: 4, bites: IN_TWO_BITES, handSize: 150, isVaried: true,
    parts: [
      ['cheese-pot',  [350, 430], 235, [256, 182],   0],
      ['sausage',     [205, 230], 185, [196, 208], -10, 'turns', 'fat'],
      ['mushroom',    [345, 185], 170, [222, 172],   3, 'turns'],
      ['twist',       [528, 200], 185, [186, 214],  -8, 'turns'],
      ['tomato',      [648, 255], 155, [196, 186],   8],
    ],
  },
];

const eatenOf = (feast: Feast): MergedFoodInfo => {
  const { picture, portions, bites, handSize, isVaried, texture, emoji } = feast;
  const perPortion = <Value>(value: (portion: number) => Value) =>
    Array.from({ length: portions }, (_, portion) => value(portion));
  const perBite = <Value>(value: (bite: number, portion: number) => Value) =>
    perPortion((portion) => bites.map((_, bite) => value(bite, portion))).flat();
  // A single portion shrinks on the table too; of several, one is gone when it has been eaten.
  const onTable = (bite: number, portion: number) =>
    file(`${picture}-table-${portions === 1 ? bite + 1 : portion + 1}`);
  const [x, y] = [0, -0.08];
  return {
    boxSize: 270,
    boxWidth: 480,
    boxHeight: 420,
    position: { x, y },
    foodboxImages: [...perBite(onTable), file(`${picture}-table-5`)],
    numOfBites: perPortion(() => bites.length),
    pickedFoodBoxImages: perPortion((portion) =>
      file(`${picture}-table-${portions === 1 ? 5 : portion + 2}`),
    ),
    pickedImages: perBite((bite, portion) => ({
      pickedImage: file(`${picture}-hand-${(isVaried ? portion * bites.length : 0) + bite + 1}`),
      size: handSize,
      width: 1,
      height: 1,
    })),
    afterEatingPickedImages: perPortion(() => ''),
    bitePositions: perPortion(() => bites.map(([left, top]) => ({ x: left, y: top }))).flat(),
    biteTypes: perBite(() => BiteType.Default),
    beforeEatingImages: perBite(() => ''),
    eatingImages: perBite(() => []),
    eatingImageSpeeds: perBite(() => 100),
    chewingImages: perBite(() => '/content/faces/chewing.webp'),
    chewingDurations: perBite(() => 700),
    afterEatingImages: perBite(() => ''),
    eatingSounds: perBite(() => `/content/foods/${texture}-bite.mp3`),
    chewingSounds: perBite(() => `/content/foods/${texture}-chew.mp3`),
    emojiList: perBite(() => emoji),
  };
};

const onGrate =
  (feastId: number) =>
  (part: Part, i: number): GrillMergeIngredient => {
    const [picture, [left, bottom], size, [width, height], rotation, flips, leaps] = part;
    return {
      id: 10 * feastId + i,
      left,
      bottom,
      size,
      width,
      height,
      rotation,
      canFlip: flips === 'turns',
      grillingImages: series(picture, 4).join(),
      grillingInfo: leaps ? leaping(leaps, '/content/grill/press-popping.mp3') : '',
      grillingSound: '',
    };
  };

const record = (feast: Feast): GrillFood => {
  const { id, picture, en, ko, emoji, gaugeAmount, parts } = feast;
  return {
    id,
    name: en,
    grillTranslations: translations({ en, ko }, 'name'),
    type: GrillFoodType.MERGED,
    size: 300,
    width: 480,
    height: 420,
    grillingImage: file(`${picture}-table-1`),
    grilledImage: file(`${picture}-table-1`),
    gaugeAmount,
    gaugeRange: 3,
    emoji,
    afterEatingEffect: '',
    platingData: JSON.stringify({
      image: file(`${picture}-plate`),
      width: 560,
      height: 520,
      size: 400,
    }),
    mergedFoodInfo: JSON.stringify(eatenOf(feast)),
    grillMergeIngredients: parts.map(onGrate(id)),
  };
};

/** What whole sticks become together, by the name of its pictures. */
export const feastOf = new Map(feasts.map((feast) => [feast.picture, record(feast)]));
