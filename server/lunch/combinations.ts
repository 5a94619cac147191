import {
  ConvenienceFoodAfterEffectType as Effect,
  LunchRecipeStatus,
  LunchStandType,
} from '../../src/api/enums';
import type { LunchRecipe, LunchStandRecord } from '../../src/api/LunchMenu';
import { counter, idOf } from './counter';
import { file, helpings, type Way } from './foods';
import { menuRecord, type Name } from './menu';

type Combination = [
  ...Name,
  madeOf: string[],
  reward: number,
  way: Way,
  /** So many scoops fill its place. */
  scoops: 1 | 2,
  texture: string,
  emoji: string,
  face?: string,
];

/** No two menus become more than one thing together, and nothing becomes of these. */
// biome-ignore format: a table is read in columns
const combined: Combination[] = [
  [21, 'curry-rice',        'Curry Rice',           '카레라이스',           ['rice', 'curry'],             22, 'pieces',  2, 'grainy',  '🍛,🤩,🧡'],
  [22, 'bear-rice',         'Sleeping Bear Rice',   '잠자는 곰 오므라이스', ['rice', 'omelette'],          25, 'pieces',  1, 'grainy',  '🐻,😍,💛', 'faces/delighted'],
  [23, 'hot-dog',           'Hot Dogs',             '핫도그',               ['bread', 'octopus'],          22, 'bitten',  2, 'soft',    '🌭,😋,🧡'],
  [24, 'burger',            'Little Cheeseburgers', '미니 치즈버거',        ['bread', 'patty', 'cheese'],  25, 'bitten',  2, 'soft',    '🍔,🤩,💛', 'delivery/burger-face'],
  [25, 'spaghetti',         'Tomato Spaghetti',     '토마토 스파게티',      ['noodles', 'tomato'],         24, 'slurped', 2, 'noodles', '🍝,😍,❤️'],
  [26, 'cheesy-rice-cakes', 'Cheesy Rice Cakes',    '치즈 떡볶이',          ['rice-cakes', 'cheese'],      25, 'pieces',  2, 'gooey',   '🧀,🥵,❤️', 'store/cheese-noodles-face'],
  [27, 'berry-sandwich',    'Strawberry Sandwich',  '딸기 샌드위치',        ['bread', 'berry'],            25, 'bitten',  2, 'soft',    '🍓,😍,💖', 'faces/delighted'],
  [28, 'gratin',            'Broccoli Gratin',      '브로콜리 그라탱',      ['broccoli', 'cheese'],        23, 'pieces',  1, 'gooey',   '🥦,😋,💛', 'store/cheese-noodles-face'],
  [29, 'salad',             'Garden Salad',         '정원 샐러드',          ['broccoli', 'tomato'],        20, 'pieces',  2, 'fresh',   '🥗,😋,💚'],
];

const wonder = (type: Effect, sound: string, more: object) =>
  JSON.stringify({ type, effectSound: `/content/wonders/${sound}.mp3`, ...more });

const pictures = (...names: string[]) => ({ effectImages: names.map(file) });

/** What happens in the show when one of them has been eaten. */
const effects: { [picture: string]: string } = {
  'curry-rice': wonder(Effect.HauntedBackground, 'ghost', {
    subType: 'passEffect',
    size: 2,
    ...pictures('ghost'),
  }),
  'bear-rice': wonder(Effect.CharacterChange, 'costume', {
    characterImage: '/content/outfits/bear.webp',
  }),
  'hot-dog': wonder(Effect.Rising, 'wings', { size: 1.4, ...pictures('flyer-1', 'flyer-2') }),
  spaghetti: wonder(Effect.Transform, 'stretch', { subtype: 'skew' }),
  'cheesy-rice-cakes': wonder(Effect.HauntedBackground, 'paws', {
    subType: 'hands',
    ...pictures('paw'),
  }),
  'berry-sandwich': wonder(Effect.Drop, 'rain', {
    isRotate: true,
    ...pictures('berry-hand-1', 'tomato-hand-1'),
  }),
  gratin: wonder(Effect.HauntedBackground, 'eyes', {
    subType: 'blinking',
    ...pictures('eyes-1', 'eyes-2', 'eyes-3'),
  }),
  salad: wonder(
    Effect.WalkingDead,
    'parade',
    pictures('walker-1', 'walker-2', 'walker-3', 'walker-4'),
  ),
};

const levels = new Map(
  counter.flatMap(({ lunchMenus }) => lunchMenus.map((menu) => [menu.id, menu.lunchMenuLevelId])),
);

const menus = combined.map((row) => {
  const [id, picture, en, ko, madeOf, rewardAmount, way, scoops, texture, emoji, face = null] = row;
  const lunchMenuIds = madeOf.map(idOf);
  return menuRecord([id, picture, en, ko], {
    // Its second ingredient makes it possible.
    level: lunchMenuIds.map((one) => levels.get(one) ?? 0).sort((a, b) => a - b)[1] ?? 0,
    rewardAmount,
    iconImage: file(picture),
    combinationInfo: JSON.stringify({ lunchMenuIds }),
    afterEatingEffect: effects[picture] ?? '',
    foods: helpings(picture, way, 4 / scoops, { texture, emoji, face }),
  });
});

export const combinations: LunchStandRecord = {
  id: 21,
  type: LunchStandType.COMBINATION,
  standImage: '',
  standSize: 0,
  standWidth: 1,
  standHeight: 1,
  bottomMargin: 0,
  leftMargin: 0,
  lunchMenus: menus,
};

/** As the book shows them. Without pictures of their own they are silhouettes until they are found. */
export const recipes: Omit<LunchRecipe, 'userLunchRecipes'>[] = menus.map((lunchMenu, i) => ({
  id: i + 1,
  lunchMenuId: lunchMenu.id,
  lunchMenu,
  orderIndex: i + 1,
  status: LunchRecipeStatus.ON,
  ingredientImages: '',
  resultImage: '',
}));
