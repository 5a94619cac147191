import { GrillFoodAfterEffectType, GrillFoodType } from '../../src/api/enums';
import type { GrillFood } from '../../src/api/GrillFood';
import { translations } from '../core/words';

export const file = (name: string) => `/content/grill/${name}.webp`;
export const series = (name: string, count: number) =>
  Array.from({ length: count }, (_, i) => file(`${name}-${i + 1}`));

type Row = [
  /** Saved with players, and named by recipes: never give it to another food. */
  id: number,
  picture: string,
  width: number,
  height: number,
  en: string,
  ko: string,
  texture: string,
  emoji: string,
  leaps?: 'fat' | 'popcorn' | '',
  /** What it sounds like when it is pressed, where it doesn't hiss. */
  pressed?: 'sweet' | 'popping' | '',
  bites?: keyof typeof BITES,
];

/** Where the three mouthfuls of a food are taken, in parts of its picture. */
const BITES = {
  fromRight: [
    [0.7, 0.3],
    [0.54, 0.46],
    [0.36, 0.64],
  ],
  fromLeft: [
    [0.3, 0.3],
    [0.46, 0.46],
    [0.64, 0.64],
  ],
  along: [
    [0.7, 0.5],
    [0.54, 0.5],
    [0.36, 0.5],
  ],
} as const;

// biome-ignore format: a table is read in columns
const onStands: Row[] = [
  [ 1, 'beef',         212, 166, 'Marbled Beef',       '마블링 소고기',       'tender',  '🥩,🤤,🔥',  'fat'],
  [ 2, 'chicken',      250, 156, 'Mini Drumstick',     '꼬마 닭다리',         'crunchy', '🍗,😋,💛',  'fat',     '', 'fromLeft'],
  [ 3, 'sausage',      196, 208, 'Octopus Sausage',    '문어 소시지',         'tender',  '🐙,😍,❤️',  'fat'],
  [ 4, 'bacon',        250, 150, 'Bacon Asparagus',    '베이컨 아스파라거스', 'tender',  '🥓,😋,💚',  'fat',     '', 'along'],
  [ 5, 'shrimp',       216, 206, 'Plump Shrimp',       '통통 새우',           'fresh',   '🍤,🤩,🧡',  'fat'],
  [ 6, 'fish',         252, 146, 'Lake Fish',          '호수 물고기',         'tender',  '🐟,😮,💙',  'fat',     '', 'along'],
  [ 7, 'corn',         250, 146, 'Sweet Corn',         '달콤 옥수수',         'fresh',   '🌽,😆,💛',  'popcorn', 'popping'],
  [ 8, 'pepper',       196, 184, 'Green Pepper',       '초록 피망',           'fresh',   '🫑,😋,💚'],
  [ 9, 'mushroom',     222, 172, 'Star Mushroom',      '별 표고버섯',         'tender',  '🍄,🌟,🤎'],
  [10, 'tomato',       196, 186, 'Cherry Tomato',      '방울토마토',          'juicy',   '🍅,😊,❤️'],
  [11, 'sweet-potato', 218, 166, 'Honey Sweet Potato', '꿀 고구마',           'tender',  '🍠,🍯,💜'],
  [12, 'rice-cake',    214, 164, 'Rice Cake Pair',     '쌍둥이 가래떡',       'chewy',   '🍡,😋,🤍',  'popcorn', 'popping'],
  [13, 'twist',        186, 214, 'Campfire Bread',     '돌돌 모닥불빵',       'soft',    '🥖,🔥,🤎',  '',        'sweet'],
  [14, 'marshmallow',  172, 178, 'Marshmallow',        '마시멜로',            'chewy',   '☁️,🥰,🤍',  '',        'sweet'],
  [15, 'pineapple',    222, 206, 'Pineapple Ring',     '파인애플 링',         'juicy',   '🍍,🌞,💛',  '',        'sweet'],
  [16, 'strawberry',   188, 196, 'Strawberry',         '딸기',                'juicy',   '🍓,😍,💗',  '',        'sweet'],
];

/** What a coloured fire makes of them. */
// biome-ignore format: a table is read in columns
const bewitched: Row[] = [
  [17, 'popcorn-cob',        256, 158, 'Popcorn Cob',           '팡팡 팝콘 옥수수',   'crisp',            '🍿,🎉,💛', 'popcorn'],
  [18, 'popcorn-rice',       226, 176, 'Popped Rice Cake',      '팡팡 쌀떡',          'crisp',            '🍿,🤩,🤍', 'popcorn'],
  [19, 'cheese-beef',        224, 178, 'Cheese Blanket Beef',   '치즈 이불 소고기',   'gooey',            '🧀,🥩,🤤', 'fat'],
  [20, 'cheese-mushroom',    234, 184, 'Cheese Cap Mushroom',   '치즈 모자 버섯',     'gooey',            '🧀,🍄,💛'],
  [21, 'candied-strawberry', 200, 208, 'Candied Strawberry',    '설탕 코팅 딸기',     'fruit-strawberry', '🍓,💎,😍'],
  [22, 'candied-pineapple',  234, 218, 'Candied Pineapple',     '설탕 코팅 파인애플', 'fruit-pineapple',  '🍍,💎,🤩'],
  [23, 'herb-shrimp',        228, 218, 'Herb Butter Shrimp',    '허브버터 새우',      'fresh',            '🍤,🌿,🍋', 'fat'],
  [24, 'herb-fish',          256, 158, 'Herb Butter Fish',      '허브버터 물고기',    'tender',           '🐟,🌿,🍋', 'fat', '', 'along'],
  [25, 'star-marshmallow',   184, 190, 'Starlight Marshmallow', '별빛 마시멜로',      'chewy',            '🌌,⭐,💜'],
  [26, 'star-twist',         198, 226, 'Starlight Bread',       '별빛 모닥불빵',      'soft',             '🌌,🌠,💜'],
];

/** What neighbours on a stick become. */
// biome-ignore format: a table is read in columns
const melted: Row[] = [
  [27, 'chewy-stick',   180, 224, 'Sausage & Rice Cake Stack', '소떡소떡 탑',        'chewy',  '🌶️,🔥,🤤', 'fat'],
  [28, 'camp-dog',      168, 234, 'Campfire Dog',              '모닥불 핫도그',      'tender', '🌭,🔥,😋',  'fat'],
  [29, 'bacon-tomato',  210, 180, 'Bacon Blanket Tomato',      '베이컨 이불 토마토', 'tender', '🍅,🥓,🤤',  'fat'],
  [30, 'sunset-shrimp', 226, 212, 'Sunset Shrimp',             '노을 새우',          'fresh',  '🌅,🍤,🍍',  'fat'],
  [31, 'berry-cloud',   206, 206, 'Berry on a Cloud',          '구름 위의 딸기',     'chewy',  '☁️,🍓,🥰'],
  [32, 'harvest',       240, 220, 'Harvest Parcel',            '가을걷이 꾸러미',    'fresh',  '🌽,🍄,🍠',  'popcorn'],
  [33, 'dragon-dog',    236, 240, 'Dragon Dog',                '드래곤 핫도그',      'tender', '🐉,🔥,🌭',  'fat'],
  [34, 'bear-puff',     204, 212, 'Bear Marshmallow',          '곰돌이 마시멜로',    'chewy',  '🐻,😱,🤍'],
];

/** What leaps off a food on the grate: the kind of its way, and its size beside the stick. */
const LEAPS = {
  fat: { effectType: 'oil', relativeSize: 0.03 },
  popcorn: { effectType: 'popcorn', relativeSize: 0.06 },
};

/** `effectSound` is heard of the parts of a feast alone. */
export const leaping = (what: keyof typeof LEAPS, effectSound?: string) =>
  JSON.stringify({ ...LEAPS[what], effectImage: series(what, 3).join(), effectSound });

const BEAR = JSON.stringify({
  type: GrillFoodAfterEffectType.CharacterChange,
  effectSound: '/content/wonders/costume.mp3',
  characterImage: '/content/outfits/bear.webp',
});

const record = (row: Row, points: Pick<GrillFood, 'gaugeAmount' | 'gaugeRange'>): GrillFood => {
  const [id, picture, width, height, en, ko, texture, emoji] = row;
  const [leaps = '', pressed = '', bites = 'fromRight'] = row.slice(8) as [Row[8], Row[9], Row[10]];
  // Four of them fill a stick.
  const size = Math.round(height * 1.25);
  return {
    id,
    name: en,
    grillTranslations: translations({ en, ko }, 'name'),
    type: GrillFoodType.NORMAL,
    size,
    width,
    height,
    overlapAmount: 13,
    stickTopOffset: Math.max(12, Math.round(size / 20) + 1),
    grillingImage: series(picture, 4).join(),
    grilledImage: [file(`${picture}-4`), ...series(`${picture}-bite`, 2)].join(),
    customData: JSON.stringify({
      positionAdjust: BITES[bites].map(([x, y]) => [x * width, y * height]),
    }),
    grillingInfo: leaps && leaping(leaps),
    grillingSound: pressed && `/content/grill/press-${pressed}.mp3`,
    ...points,
    emoji,
    eatingSound: `/content/foods/${texture}-bite.mp3`,
    afterEatingEffect: picture === 'bear-puff' ? BEAR : '',
  };
};

/** Whatever took a trick to make is worth more. */
const special = [...bewitched, ...melted].map((row) =>
  record(row, { gaugeAmount: 8, gaugeRange: 4 }),
);

/** By the food, what each coloured fire makes of it. */
const CHANGES: { [id: number]: [matchStickId: number, into: number] } = {
  7: [1, 17],
  12: [1, 18],
  1: [2, 19],
  9: [2, 20],
  16: [3, 21],
  15: [3, 22],
  5: [4, 23],
  6: [4, 24],
  14: [5, 25],
  13: [5, 26],
};

const changesOf = (id: number) => {
  const [matchStickId, into] = CHANGES[id] ?? [];
  return special
    .filter((food) => food.id === into)
    .map((changedGrillFood) => ({
      matchStickId: matchStickId ?? 0,
      weight: 1,
      changedGrillFood,
      // Once it is golden: its raw half is seen growing a coat.
      changingFrame: 2,
    }));
};

const plain = onStands.map((row) => ({
  ...record(row, { gaugeAmount: 5, gaugeRange: 3 }),
  grillFoodChanges: changesOf(row[0]),
}));

const foods = new Map([...plain, ...special].map((food) => [food.id, food]));

export const foodOf = (id: number): GrillFood => {
  const food = foods.get(id);
  if (!food) throw new RangeError(`No grill food ${id}`);
  return food;
};

/** The picture files of a food. */
export const pictureOf = (id: number): string => {
  const row = [...onStands, ...bewitched, ...melted].find(([own]) => own === id);
  if (!row) throw new RangeError(`No grill food ${id}`);
  return row[1];
};
