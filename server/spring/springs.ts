import { HotSpringBackgroundEffectType as Effect } from '../../src/api/enums';
import type { HotSpringDeco, HotSpringInfo } from '../../src/api/HotSpringAPI';
import type { Words } from '../core/words';

const file = (name: string) => `/content/spring/${name}.webp`;
const frames = (name: string) => [1, 2, 3, 4].map((i) => file(`${name}-${i}`)).join();

/** Somebody or something that shares the bath. */
const guest = (
  name: string,
  place: Pick<HotSpringDeco, 'size' | 'top' | 'left'>,
  { rests = 600, plays = 200, sound = `/content/spring/${name}-tap.mp3` } = {},
): HotSpringDeco => ({
  ...place,
  width: 1,
  height: 1,
  defaultImage: frames(name),
  activeImage: frames(`${name}-tap`),
  defaultFrameMilliseconds: rests,
  activeFrameMilliseconds: plays,
  defaultSound: '/content/spring/ripple.mp3',
  activeSound: sound,
});

export interface Spring {
  /** Saved with the players who have bought it: never give it to another one. */
  id: number;
  name: Words;
  price: number;
  /** Its pictures are named after it. */
  picture: string;
  /** What its baskets bring, by the names in `foods.ts` and `cosmetics.ts`. */
  foods: readonly string[];
  petFoods: readonly string[];
  toRub: readonly string[];
  toThrow: readonly string[];
  /** For an ad. */
  treats: readonly string[];
  looks: Pick<
    HotSpringInfo,
    | 'characterImage'
    | 'waterImage'
    | 'backgroundImage'
    | 'hotSpringDecos'
    | 'backgroundEffectType'
    | 'backgroundEffectImages'
    | 'skipShadowColor'
    | 'skipTextColor'
  >;
}

export const springs: readonly Spring[] = [
  {
    id: 1,
    name: { en: 'Blossom Spring', ko: '벚꽃 온천' },
    price: 0,
    picture: 'blossom',
    foods: ['catBuns', 'peachMilk', 'dango', 'sweetRice', 'trainLunch', 'tangerines'],
    petFoods: ['salmonBoat', 'pawIce'],
    toRub: ['pawSoap', 'strawberryMask', 'toothbrush', 'hairbrush'],
    toThrow: ['roseBomb', 'ducks', 'blossoms'],
    treats: ['goldMask'],
    looks: {
      characterImage: file('bath-sheep'),
      waterImage: '/content/places/spring-water.webp',
      backgroundImage: '/content/places/spring-scene.webp',
      hotSpringDecos: [
        guest('capybara', { size: 105, top: 530, left: -176 }),
        guest('bamboo-pipe', { size: 110, top: 450, left: 178 }, { rests: 300 }),
      ],
      backgroundEffectType: Effect.None,
      backgroundEffectImages: '',
      skipShadowColor: '#3f8f9c',
      skipTextColor: '#2f8fa0',
    },
  },
  {
    id: 2,
    name: { en: 'Snow Lodge Spring', ko: '눈꽃 산장 온천' },
    price: 3000,
    picture: 'snow',
    foods: ['bakedEggs', 'sweetRice', 'snowHare', 'fishCakeSoup', 'tangerines', 'trainLunch'],
    petFoods: ['pawIce', 'salmonBoat'],
    toRub: ['starSoap', 'cucumberMask', 'toothbrush', 'hairbrush'],
    toThrow: ['citronBomb', 'citrus', 'ducks'],
    treats: ['rainbowBomb', 'goldMask'],
    looks: {
      characterImage: file('bath-snow'),
      waterImage: file('snow-water'),
      backgroundImage: file('snow-scene'),
      hotSpringDecos: [
        guest('snowman', { size: 118, top: 392, left: -168 }),
        guest(
          'penguin',
          { size: 105, top: 535, left: -178 },
          { sound: '/content/pets/penguin.mp3' },
        ),
      ],
      backgroundEffectType: Effect.Snowing,
      backgroundEffectImages: '/content/particles/snow-1.webp,/content/particles/snow-2.webp',
      skipShadowColor: '#4f6fa8',
      skipTextColor: '#5478c0',
    },
  },
  {
    id: 3,
    name: { en: 'Moonlight Spring', ko: '달빛 온천' },
    price: 10_000,
    picture: 'moon',
    foods: ['moonSoda', 'ghostBun', 'snowIce', 'dango', 'catBuns', 'bakedEggs'],
    petFoods: ['salmonBoat', 'pawIce'],
    toRub: ['hairbrush', 'kittenMask', 'starSoap', 'pawSoap'],
    toThrow: ['galaxyBomb', 'sea', 'blossoms'],
    treats: ['goldMask', 'rainbowBomb'],
    looks: {
      characterImage: file('bath-moon'),
      waterImage: file('moon-water'),
      backgroundImage: file('moon-scene'),
      hotSpringDecos: [
        guest('water-lamp', { size: 110, top: 500, left: -170 }, { rests: 300, plays: 300 }),
        guest('frog', { size: 104, top: 618, left: -176 }, { sound: '/content/pets/frog.mp3' }),
      ],
      backgroundEffectType: Effect.fireFly,
      backgroundEffectImages: [1, 2, 3].map((i) => `/content/grill/firefly-${i}.webp`).join(),
      skipShadowColor: '#2f2a78',
      skipTextColor: '#6a55b8',
    },
  },
];

export const infoOf = ({ id, name, picture, looks }: Spring): HotSpringInfo => ({
  ...looks,
  id,
  name: name.en,
  loadingImage: file(`${picture}-ride`),
  loadingIconImage: file(`${picture}-station`),
  backgroundMusic: `/content/spring/${picture}-music.mp3`,
  waterFaceImages: [1, 2, 3].map((i) => file(`face-up-${i}`)).join(),
  basicBasketImage: file('tray'),
  petBasketImage: file('tray-pet'),
  adBasketImage: file('tray-ad'),
});
