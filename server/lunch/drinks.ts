import { LunchMenuType, LunchStandType } from '../../src/api/enums';
import type { LunchMenuDispenser, LunchStandRecord } from '../../src/api/LunchMenu';
import { drink, file } from './foods';
import { menuRecord, type Name } from './menu';

type Sold = 'juice' | 'soda' | 'pack';
type Drink = [...Name, level: number, reward: number, sold: Sold, emoji: string, face?: string];

// biome-ignore format: a table is read in columns
const sold: Drink[] = [
  [13, 'orange-juice',  'Orange Juice',    '오렌지 주스',     0, 12, 'juice', '🍊,😋,🧡'],
  [14, 'berry-milk',    'Strawberry Milk', '딸기 우유',       0, 14, 'pack',  '🍓,😍,💖', 'store/strawberry-milk-face'],
  [15, 'grape-juice',   'Grape Juice',     '포도 주스',       1, 14, 'juice', '🍇,😋,💜'],
  [16, 'melon-soda',    'Melon Soda',      '멜론 소다',       1, 16, 'soda',  '🍈,🤩,💚', 'store/lime-soda-face'],
  [17, 'peach-tea',     'Peach Iced Tea',  '복숭아 아이스티', 2, 16, 'juice', '🍑,😋,🧡'],
  [18, 'banana-milk',   'Banana Milk',     '바나나 우유',     2, 16, 'pack',  '🍌,😍,💛'],
  [19, 'blue-lemonade', 'Blue Lemonade',   '블루 레모네이드', 3, 18, 'soda',  '🍋,🤩,💙', 'store/lime-soda-face'],
  [20, 'cherry-cola',   'Cherry Cola',     '체리 콜라',       4, 20, 'soda',  '🍒,😆,❤️', 'store/lime-soda-face'],
];

/** Four to a stand, in thousandths of its height. */
const PLACES = [
  { containerLeft: 91, containerBottom: 449 },
  { containerLeft: 409, containerBottom: 449 },
  { containerLeft: 91, containerBottom: 22 },
  { containerLeft: 409, containerBottom: 22 },
];

const machine = (name: string): LunchMenuDispenser => ({
  bgImage: file(`${name}-bar`),
  bodyImage: file(`${name}-machine`),
  cupBack: file(`${name}-cup-back`),
  cupMiddle: file(`${name}-cup-middle`),
  cupFront: file(`${name}-cup-front`),
  faucetBack: file(`${name}-tap-lever`),
  faucetFront: file(`${name}-tap-head`),
});

const inPack = (picture: string) => ({
  type: LunchMenuType.Beverage_Package,
  fullScoopImage: file(`${picture}-pack`),
  scoopSize: 130,
  scoopWidth: 144,
  scoopHeight: 220,
  scoopPickupSound: '/content/packages/box-open.mp3',
});

const poured = (name: string) => ({
  type: LunchMenuType.Beverage_Dispenser,
  fullScoopImage: file(`${name}-cup`),
  scoopSize: 170,
  scoopWidth: 4,
  scoopHeight: 7,
  lunchMenuDispenser: machine(name),
});

const menus = sold.map(([id, picture, en, ko, level, rewardAmount, way, emoji, face = null], i) =>
  menuRecord([id, picture, en, ko], {
    level,
    rewardAmount,
    containerImage: file(`${picture}-sold`),
    pickedContainerImage: file('drink-taken'),
    lockedContainerImage: file(`${picture}-locked`),
    comingSoonContainerImage: file('drink-coming-soon'),
    containerSize: 375,
    containerWidth: 4,
    containerHeight: 7,
    ...PLACES[i % PLACES.length],
    ...(way === 'pack' ? inPack(picture) : poured(way)),
    foods: [drink(picture, { texture: way === 'soda' ? 'fizzy' : 'drink', emoji, face })],
  }),
);

export const drinks: LunchStandRecord[] = [0, 1].map((i) => ({
  id: i + 11,
  type: LunchStandType.BEVERAGE,
  standImage: file('stand-drinks'),
  standSize: 540,
  standWidth: 5,
  standHeight: 7,
  bottomMargin: 190,
  leftMargin: i === 0 ? 0 : 12,
  lunchMenus: menus.slice(i * PLACES.length, (i + 1) * PLACES.length),
}));
