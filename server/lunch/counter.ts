import { LunchStandType } from '../../src/api/enums';
import type { LunchMenuRecord, LunchStandRecord } from '../../src/api/LunchMenu';
import { file, helpings, type Way } from './foods';
import { menuRecord, type Name } from './menu';

export type Helped = [
  ...Name,
  level: number,
  reward: number,
  way: Way,
  texture: string,
  /** What a scoop of it sounds like. */
  serving: string,
  emoji: string,
  face?: string,
];

// biome-ignore format: a table is read in columns
const helped: Helped[] = [
  [ 5, 'bread',      'Morning Rolls',    '모닝빵',       0, 12, 'bitten',  'soft',    'firm',  '🍞,😋,🧡'],
  [ 6, 'octopus',    'Octopus Sausages', '문어 소시지',  0, 16, 'pieces',  'chewy',   'firm',  '🐙,😆,💖'],
  [ 7, 'patty',      'Glazed Patties',   '함박스테이크', 2, 20, 'bitten',  'tender',  'firm',  '🥩,🤩,🧡'],
  [ 8, 'omelette',   'Rolled Omelette',  '계란말이',     0, 14, 'pieces',  'tender',  'soft',  '🍳,😋,💛'],
  [ 1, 'rice',       'Steamed Rice',     '흰쌀밥',       0, 12, 'pieces',  'grainy',  'soft',  '🍚,😋,💖', 'store/rice-triangle-face'],
  [ 2, 'curry',      'Mild Curry',       '카레',         1, 16, 'pieces',  'gooey',   'saucy', '🍛,😍,🧡'],
  [ 3, 'noodles',    'Fried Noodles',    '볶음면',       2, 18, 'slurped', 'noodles', 'saucy', '🍜,😋,💛', 'store/cup-noodles-face'],
  [ 4, 'rice-cakes', 'Spicy Rice Cakes', '떡볶이',       3, 20, 'pieces',  'chewy',   'saucy', '🌶️,🥵,❤️', 'store/spicy-rice-cakes-face'],
  [ 9, 'broccoli',   'Broccoli',         '브로콜리',     0, 10, 'pieces',  'fresh',   'firm',  '🥦,😳,💚'],
  [10, 'tomato',     'Cherry Tomatoes',  '방울토마토',   0, 10, 'pieces',  'juicy',   'juicy', '🍅,😋,❤️'],
  [11, 'cheese',     'Holey Cheese',     '구멍 치즈',    4, 18, 'pieces',  'gooey',   'soft',  '🧀,😋,💛'],
  [12, 'berry',      'Strawberries',     '딸기',         5, 20, 'pieces',  'juicy',   'juicy', '🍓,😍,💖', 'faces/delighted'],
];

/** Where a pan is on its stand, and how large, in thousandths of the stand's height. */
type Pan = Pick<LunchMenuRecord, 'containerLeft' | 'containerBottom' | 'containerSize'>;

/** What is scooped out of a pan, and the ladle of the stand on which it is. */
export const inPan = (row: Helped, stand: string, pan?: Pan): LunchMenuRecord => {
  const [id, picture, en, ko, level, rewardAmount, way, texture, serving, emoji, face = null] = row;
  return menuRecord([id, picture, en, ko], {
    level,
    rewardAmount,
    iconImage: file(picture),
    containerImage: file(`${picture}-pan`),
    pickedContainerImage: file(`${picture}-pan-taken`),
    lockedContainerImage: file(`${picture}-pan-locked`),
    comingSoonContainerImage: file('pan-coming-soon'),
    containerWidth: 4,
    containerHeight: 3,
    ...pan,
    fullScoopImage: file(`${picture}-scoop`),
    emptyScoopImage: file(`scoop-${stand}`),
    scoopSize: 180,
    scoopWidth: 1,
    scoopHeight: 1,
    scoopPickupSound: `/content/servings/${serving}-take.mp3`,
    scoopDropSound: `/content/servings/${serving}-drop.mp3`,
    foods: helpings(picture, way, 2, { texture, emoji, face }),
  });
};

const PANS: Pan[] = [
  { containerLeft: 62, containerBottom: 474, containerSize: 322 },
  { containerLeft: 508, containerBottom: 474, containerSize: 322 },
  { containerLeft: 62, containerBottom: 56, containerSize: 322 },
  { containerLeft: 508, containerBottom: 56, containerSize: 322 },
];

/** In the order in which they are passed. The first one has something to find out for everybody. */
const STANDS = ['hearty', 'warm', 'fresh'];

export const counter: LunchStandRecord[] = STANDS.map((name, i) => ({
  id: i + 1,
  type: LunchStandType.NORMAL,
  standImage: file(`stand-${name}`),
  standSize: 410,
  standWidth: 1,
  standHeight: 1,
  bottomMargin: 465,
  leftMargin: i === 0 ? 15 : 22,
  lunchMenus: helped
    .slice(i * PANS.length, (i + 1) * PANS.length)
    .map((row, place) => inPan(row, name, PANS[place])),
}));

/** The menu whose pictures have this name. */
export const idOf = (picture: string): number => {
  const row = helped.find(([, name]) => name === picture);
  if (!row) throw new RangeError(`No lunch menu ${picture}`);
  return row[0];
};
