import { ConvenienceFoodAfterEffectType, LunchMenuType, LunchStandType } from '../../src/api/enums';
import type { LunchStandRecord } from '../../src/api/LunchMenu';
import { file, treat } from './foods';
import { menuRecord, type Name } from './menu';

type Treat = [
  ...Name,
  reward: number,
  states: number,
  kind: 'whole' | 'pieces',
  texture: string,
  emoji: string,
  face: string,
];

// biome-ignore format: a table is read in columns
const treats: Treat[] = [
  [30, 'rainbow-cake',     'Rainbow Cake',      '무지개 케이크', 80, 4, 'whole',  'soft',   '🌈,🤩,💖', 'faces/delighted'],
  [31, 'rainbow-floss',    'Cloud Candy Floss', '구름 솜사탕',   80, 3, 'whole',  'creamy', '☁️,😍,💜', 'faces/delighted'],
  [32, 'rainbow-jelly',    'Galaxy Jelly',      '은하수 젤리',   80, 4, 'whole',  'wobbly', '🌌,🤩,💙', 'faces/delighted'],
  [33, 'rainbow-macarons', 'Rainbow Macarons',  '무지개 마카롱', 90, 7, 'pieces', 'crisp',  '🌈,😋,💛', 'store/macarons-face'],
];

const seeThrough = JSON.stringify({
  type: ConvenienceFoodAfterEffectType.Transform,
  subtype: 'opacity',
  effectSound: '/content/wonders/fade.mp3',
});

/** Three of these come with a rainbow tray. */
export const rainbow: LunchStandRecord = {
  id: 22,
  type: LunchStandType.RAINBOW,
  standImage: '',
  standSize: 0,
  standWidth: 1,
  standHeight: 1,
  bottomMargin: 0,
  leftMargin: 0,
  lunchMenus: treats.map(
    ([id, picture, en, ko, rewardAmount, states, kind, texture, emoji, face]) =>
      menuRecord([id, picture, en, ko], {
        type: LunchMenuType.Rainbow,
        level: 0,
        rewardAmount,
        gaugeAmount: 0,
        gaugeRange: 0,
        fullScoopImage: file(`${picture}-case`),
        scoopSize: 130,
        scoopWidth: 5,
        scoopHeight: 4,
        scoopPickupSound: '/content/packages/dome-open.mp3',
        afterEatingEffect: picture === 'rainbow-jelly' ? seeThrough : '',
        foods: [treat(picture, states, kind === 'pieces', { texture, emoji, face })],
      }),
  ),
};
