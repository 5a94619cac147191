import { LunchMenuType, LunchStandType } from '../../src/api/enums';
import type { LunchSchool } from '../../src/api/LunchInfo';
import type { LunchMenuRecord, LunchStandRecord } from '../../src/api/LunchMenu';
import { counter, type Helped, idOf, inPan } from './counter';
import { file, helpings, type Taste } from './foods';
import { menuRecord, type Name } from './menu';
import { school, schoolTexts } from './school';

type Dressed = [...Name, plain: string, texture: string, emoji: string];

/** These dress up on the tray, and are still what they were to whatever they meet there. */
// biome-ignore format: a table is read in columns
const dressed: Dressed[] = [
  [41, 'snowman',       'Snowman Rice',   '눈사람 밥',      'rice',     'grainy', '⛄,😍,🤍'],
  [42, 'santa-octopus', 'Santa Octopus',  '산타 문어',      'octopus',  'chewy',  '🎅,🐙,❤️'],
  [43, 'fir',           'Broccoli Tree',  '브로콜리 트리',  'broccoli', 'fresh',  '🎄,😋,💚'],
];

// biome-ignore format: a table is read in columns
const helped: Helped[] = [
  [44, 'fruit-cereal', 'Fruit Cereal',    '과일 시리얼',   0, 16, 'pieces', 'crisp',   'soft', '🥣,😋,🎄'],
  [45, 'gingerbread',  'Gingerbread Man', '진저브레드맨',  0, 16, 'bitten', 'crunchy', 'firm', '🍪,😋,🎄'],
];

const PANS = [103, 847].map((containerLeft) => ({
  containerLeft,
  containerBottom: 123,
  containerSize: 537,
}));

/** By this name the game finds what it leads everybody to. */
const TREAT = 'fruit cereal';

const festive: LunchStandRecord = {
  id: 4,
  type: LunchStandType.NORMAL,
  standImage: file('stand-festive'),
  standSize: 246,
  standWidth: 5,
  standHeight: 3,
  bottomMargin: 465,
  leftMargin: 22,
  lunchMenus: helped
    .map((row, place) => inPan(row, 'festive', PANS[place]))
    .map((menu) => (menu.name === 'Fruit Cereal' ? { ...menu, name: TREAT } : menu)),
};

const plainMenus = new Map(
  counter.flatMap(({ lunchMenus }) => lunchMenus.map((menu) => [menu.id, menu])),
);

const variants: LunchStandRecord = {
  id: 23,
  type: LunchStandType.CHRISTMAS,
  standImage: '',
  standSize: 0,
  standWidth: 1,
  standHeight: 1,
  bottomMargin: 0,
  leftMargin: 0,
  lunchMenus: dressed.map(([id, picture, en, ko, plain, texture, emoji]) => {
    const { lunchMenuLevelId = 0, rewardAmount = 0 } = plainMenus.get(idOf(plain)) ?? {};
    const taste: Taste = { texture, emoji, face: 'faces/delighted' };
    return menuRecord([id, picture, en, ko], {
      type: LunchMenuType.Christmas,
      level: lunchMenuLevelId,
      rewardAmount,
      iconImage: file(picture),
      foods: helpings(picture, 'pieces', 2, taste),
    });
  }),
};

/** The plain menu of each that is dressed up. */
export const plainIds = new Map(dressed.map(([id, , , , plain]) => [id, idOf(plain)]));

const withVariant = (menu: LunchMenuRecord): LunchMenuRecord => {
  const christmasMenuId = [...plainIds].find(([, plainId]) => plainId === menu.id)?.[0];
  return christmasMenuId ? { ...menu, combinationInfo: JSON.stringify({ christmasMenuId }) } : menu;
};

const [first, ...others] = school.lunchStands.map((stand) => ({
  ...stand,
  lunchMenus: stand.lunchMenus.map(withVariant),
}));

/** The canteen in December. */
export const christmasSchool: LunchSchool = {
  ...school,
  ...schoolTexts({
    en: '🎄[LIVE] Christmas lunch at the canteen',
    ko: '🎄[LIVE] 크리스마스 급식 먹방',
  }),
  id: 2,
  scoopBgImage: file('counter-room-christmas'),
  beverageBgImage: file('drinks-room-christmas'),
  eatingBgImage: file('canteen-christmas'),
  lunchStands: [...(first ? [first] : []), festive, ...others, variants],
};
