import type { LarderFood } from '../store/larder';

/** Its pictures are named "/content/christmas/PICTURE-STATE.webp". No id is one of the store's. */
export interface MarketFood extends Omit<LarderFood, 'packing' | 'face'> {
  /** The streamer is delighted afterwards. */
  delights: boolean;
}

type Row = [
  id: number,
  picture: string,
  en: string,
  ko: string,
  price: number,
  way: MarketFood['way'],
  states: number,
  width: number,
  height: number,
  texture: string,
  emoji: string,
  delights?: true,
];

// biome-ignore format: a table is read in columns
const rows: Row[] = [
  [101, 'gingerbread-man', 'Gingerbread Man',      '진저브레드맨',      70, 'whole',  3, 184, 236, 'crunchy',     '🍪,😋,🎄'],
  [102, 'candy-cane',      'Candy Cane',           '지팡이 사탕',       60, 'whole',  3, 172, 248, 'crunchy',     '🍬,💖,✨'],
  [103, 'toffee-apple',    'Toffee Apple',         '사과 탕후루',       80, 'whole',  3, 224, 252, 'fruit-apple', '🍎,🤩,✨'],
  [104, 'heart-waffle',    'Heart Waffle',         '하트 와플',        140, 'whole',  3, 216, 228, 'crisp',       '🧇,🍓,😍', true],
  [105, 'berry-santa',     'Strawberry Santa',     '딸기 산타',        120, 'whole',  3, 156, 246, 'juicy',       '🍓,🎅,💖', true],
  [106, 'snowmen',         'Marshmallow Snowmen',  '마시멜로 눈사람',  110, 'pieces', 5, 184, 236, 'chewy',       '⛄,🤍,😋'],
  [107, 'tree-biscuit',    'Tree Biscuit',         '트리 쿠키',        100, 'whole',  3, 184, 236, 'crunchy',     '🎄,🍪,⭐'],
  [108, 'chimney-cake',    'Chimney Cake',         '굴뚝빵',           130, 'whole',  3, 196, 258, 'soft',        '🍰,😋,✨'],
  [109, 'pretzel',         'Soft Pretzel',         '프레첼',            90, 'whole',  3, 228, 232, 'soft',        '🥨,😋,🤎'],
  [110, 'sausage-roll',    'Sausage Roll',         '소시지 롤',        150, 'whole',  3, 248, 248, 'tender',      '🌭,🔥,😋'],
  [111, 'chestnuts',       'Roast Chestnuts',      '군밤',              90, 'pieces', 6, 184, 280, 'tender',      '🌰,🔥,😋'],
  [112, 'bread-soup',      'Soup in a Loaf',       '빠네 호박 수프',   160, 'dish',   4, 248, 252, 'creamy',      '🥣,🧡,😌'],
  [113, 'cocoa',           'Hot Cocoa',            '핫초코',           100, 'drink',  4, 234, 254, 'drink',       '☕,🤎,😌', true],
  [114, 'punch',           'Fruit Punch',          '따뜻한 과일 펀치', 110, 'drink',  4, 208, 260, 'drink',       '🍊,❤️,😊'],
  [115, 'yule-log',        'Yule Log',             '부쉬 드 노엘',     320, 'pieces', 6, 252, 184, 'soft',        '🍫,🎄,🤩', true],
  [116, 'ginger-house',    'Gingerbread House',    '진저브레드 하우스', 360, 'pieces', 6, 252, 240, 'crunchy',    '🏠,🍭,😍', true],
  [117, 'pet-stocking',    'Stocking of Biscuits', '간식 양말',         90, 'pieces', 5, 180, 260, 'crunchy',     '🐾,💛,🎁'],
];

/** Foods of the same kind with ids of their own: picking one must not empty the oven or a figure. */
const BAKED: [id: number, picture: string][] = [
  [118, 'chimney-cake'],
  [119, 'pretzel'],
];
const GIVEN: [id: number, picture: string][] = [
  [120, 'berry-santa'],
  [121, 'heart-waffle'],
  [122, 'snowmen'],
];

const foods = rows.map(
  ([id, picture, en, ko, price, way, states, width, height, texture, emoji, delights]) => ({
    id,
    picture,
    name: { en, ko },
    price,
    way,
    states,
    width,
    height,
    texture,
    emoji,
    delights: delights === true,
  }),
);

const again = (others: [id: number, picture: string][]): MarketFood[] =>
  others.flatMap(([id, picture]) =>
    foods.filter((food) => food.picture === picture).map((food) => ({ ...food, id })),
  );

export const larder: MarketFood[] = foods;
export const baked = again(BAKED);
export const given = again(GIVEN);
