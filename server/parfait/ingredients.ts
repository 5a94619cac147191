export type Name = [
  /** Saved with players, as ten times as much is for its foods: never give it to another container. */
  id: number,
  picture: string,
  en: string,
  ko: string,
];
type Layer = [
  ...Name,
  level: number,
  texture: string,
  serving: string,
  emoji: string,
  face: string,
];
export type Topping = [picture: string, size: number, left: number, bottom: number];
type Tub = [...Name, level: number, texture: string, scraping: string, emoji: string, Topping[]];
export type Place = [x: number, y: number, size: number, rotation: number];
type Crown = [...Name, level: number, texture: string, emoji: string, face: string, Place];
type Special = [...Name, texture: string, emoji: string, madeOf: string];

// biome-ignore format: a table is read in columns
export const layers: Layer[] = [
  [ 1, 'strawberries', 'Strawberries',    '딸기',          1, 'juicy',   'juicy',   '🍓,😋,💖', 'strawberry'],
  [ 2, 'sponge',       'Sponge Cake',     '카스텔라',      1, 'soft',    'soft',    '🍰,😋,✨', 'peach'],
  [ 3, 'pudding',      'Caramel Pudding', '캐러멜 푸딩',   1, 'creamy',  'soft',    '🍮,🤤,💛', 'banana'],
  [ 4, 'mango',        'Mango',           '망고',          2, 'juicy',   'juicy',   '🥭,😋,💛', 'pineapple'],
  [ 5, 'flakes',       'Corn Flakes',     '콘플레이크',    4, 'crisp',   'crumbly', '🥣,😋,✨', 'apple'],
  [ 6, 'green-tea',    'Green Tea Jelly', '녹차 젤리',     5, 'creamy',  'soft',    '🍵,😌,💚', 'kiwi'],
  [ 7, 'kiwi',         'Kiwi',            '키위',          7, 'juicy',   'juicy',   '🥝,😋,💚', 'kiwi'],
  [ 8, 'blueberries',  'Blueberries',     '블루베리',      8, 'juicy',   'juicy',   '🫐,😋,💜', 'blueberry'],
  [ 9, 'cookies',      'Cream Cookies',   '크림 쿠키',     9, 'crunchy', 'crumbly', '🍪,🤤,🖤', 'watermelon'],
  [10, 'brownies',     'Brownies',        '브라우니',     10, 'soft',    'soft',    '🍫,🤤,🤎', 'cherry'],
];

// biome-ignore format: a table is read in columns
export const tubs: Tub[] = [
  [21, 'milk',       'Milk',           '우유',           1, 'creamy', 'creamy', '🍦,🥶,🤍', []],
  [22, 'strawberry', 'Strawberry',     '딸기',           1, 'creamy', 'creamy', '🍓,🥶,💖', [['strawberry', 118, 150, 690], ['heart', 104, 600, 560], ['strawberry', 118, 250, 330]]],
  [23, 'mint',       'Mint Chocolate', '민트 초코',      3, 'creamy', 'chunky', '🌿,🥶,💚', [['chocolate', 104, 580, 700], ['mint', 110, 170, 520], ['chocolate', 104, 500, 320]]],
  [24, 'chocolate',  'Chocolate',      '초콜릿',         5, 'creamy', 'chunky', '🍫,🥶,🤎', [['marshmallow', 108, 170, 700], ['almond', 104, 580, 610], ['almond', 104, 200, 440], ['marshmallow', 108, 520, 310]]],
  [25, 'mango',      'Mango',          '망고',           6, 'creamy', 'creamy', '🥭,🥶,💛', [['raspberry', 120, 400, 500]]],
  [26, 'soda',       'Soda',           '소다',           7, 'icy',    'icy',    '🫧,🥶,💙', [['jelly-star', 116, 180, 690], ['jelly-star', 116, 560, 520], ['jelly-star', 116, 230, 330]]],
  [27, 'blueberry',  'Blueberry',      '블루베리',       9, 'creamy', 'chunky', '🫐,🥶,💜', [['blueberry', 104, 560, 700], ['cookie', 122, 160, 560], ['blueberry', 104, 520, 380]]],
  [28, 'caramel',    'Salted Caramel', '솔티드 캐러멜', 10, 'creamy', 'chunky', '🍮,🥶,🧡', [['pretzel', 122, 560, 690], ['caramel', 100, 190, 550], ['pretzel', 122, 480, 320]]],
];

// biome-ignore format: a table is read in columns
export const crowns: Crown[] = [
  [41, 'cherries',    'Cherries',         '체리',           1, 'juicy',   '🍒,😋,❤️', 'foods/fruit-cherry',      [0.2,  -1.06, 0.34, 10]],
  [42, 'wafers',      'Wafer Rolls',      '웨하스 롤',      1, 'crisp',   '🥨,😋,✨', 'foods/fruit-peach',       [0.33, -0.92, 0.52, 14]],
  [43, 'cat-biscuit', 'Pobbi Biscuit',    'Pobbi 비스킷',   2, 'crunchy', '🐱,🥹,🧡', 'foods/fruit-marshmallow', [0.3,  -0.84, 0.36, 12]],
  [44, 'orange',      'Orange Slice',     '오렌지',         3, 'juicy',   '🍊,😋,🧡', 'foods/fruit-tangerine',   [0.34, -0.84, 0.36, 0]],
  [45, 'heart',       'Chocolate Heart',  '하트 초콜릿',    4, 'crunchy', '💝,😍,🍫', 'foods/fruit-strawberry',  [0.28, -0.88, 0.36, 10]],
  [46, 'macaron',     'Macaron',          '마카롱',         6, 'crisp',   '💜,😋,✨', 'store/macarons',          [0.26, -0.9,  0.32, 18]],
  [47, 'sticks',      'Chocolate Sticks', '초코 스틱',      8, 'crisp',   '🍫,😋,✨', 'foods/fruit-banana',      [0.32, -0.94, 0.54, 12]],
  [48, 'lollipop',    'Lollipop',         '롤리팝',        10, 'crunchy', '🍭,😍,🌈', 'foods/fruit-star-fruit',  [0.33, -0.96, 0.5,  16]],
];

/** Each is made of three layers, three scoops and a decoration, in any order. */
// biome-ignore format: a table is read in columns
export const specials: Special[] = [
  [61, 'cat-pudding', 'Pobbi Pudding Parfait', 'Pobbi 푸딩 파르페',   'creamy', '🐱,🍮,😍', 'sponge pudding sponge, milk milk milk, cherries'],
  [62, 'castle',      'Strawberry Castle',     '딸기 성',             'soft',   '🏰,🍓,😍', 'strawberries sponge strawberries, strawberry strawberry milk, heart'],
  [63, 'pineapple',   'Pineapple Paradise',    '파인애플 파라다이스', 'creamy', '🍍,🌴,🤩', 'mango kiwi mango, soda mango milk, orange'],
  [64, 'night',       'Starry Night',          '별이 빛나는 밤',      'creamy', '🌙,⭐,🤩', 'blueberries cookies blueberries, blueberry blueberry soda, lollipop'],
];
