import { EaterType, EatingType } from '../../src/api/enums';
import type { HotSpringFood } from '../../src/api/HotSpringAPI';
import { afterEatingMotions } from '../decor/wardrobe';

type Way = 'pieces' | 'whole' | 'dish' | 'drink';

type Row = [
  id: number,
  key: string,
  name: string,
  way: Way,
  /** How many pictures tell its way from untouched to eaten up. */
  states: number,
  reward: number,
  texture: string,
  emoji: string,
  /** How the streamer looks afterwards. */
  face?: string,
];

// biome-ignore format: a table is read in columns
const rows: Row[] = [
  [ 1, 'bakedEggs',    'Hot Stone Eggs',       'pieces', 4, 60, 'tender', '🥚,😋,🤎'],
  [ 2, 'catBuns',      'Cat Steamed Buns',     'pieces', 4, 70, 'soft',   '🐱,☁️,😍'],
  [ 3, 'tangerines',   'Basket of Tangerines', 'pieces', 5, 80, 'juicy',  '🍊,🧡,😆'],
  [ 4, 'trainLunch',   'Little Train Lunch',   'pieces', 4, 90, 'grainy', '🚂,🐻,🍙'],
  [ 5, 'dango',        'Sleepy Dango',         'whole',  3, 50, 'chewy',  '🍡,😴,💗'],
  [ 6, 'snowHare',     'Snow Hare Rice Cake',  'whole',  3, 60, 'chewy',  '🐰,❄️,🍓'],
  [ 7, 'ghostBun',     'Ghost Bun',            'whole',  3, 80, 'soft',   '👻,😱,💜'],
  [ 8, 'snowIce',      'Strawberry Snow Ice',  'dish',   4, 80, 'icy',    '🍧,🥶,🍓', 'face-chilled'],
  [ 9, 'fishCakeSoup', 'Fish Cake Cup',        'dish',   4, 60, 'tender', '🍢,🔥,😋', 'face-warmed'],
  [10, 'peachMilk',    'Peach Milk',           'drink',  4, 50, 'drink',  '🍑,🥛,🥰', 'face-milk-beard'],
  [11, 'sweetRice',    'Sweet Rice Drink',     'drink',  4, 50, 'drink',  '🍚,🧊,😌'],
  [12, 'moonSoda',     'Moonlight Soda',       'drink',  4, 70, 'fizzy',  '🌙,🫧,⭐'],
  [13, 'salmonBoat',   'Salmon Boat',          'pieces', 4, 80, 'grainy', '🍣,⛵,🐾'],
  [14, 'pawIce',       'Paw Ice Pop',          'whole',  3, 60, 'icy',    '🐾,🧊,💙'],
];

const FOR_PETS = ['salmonBoat', 'pawIce'];

const file = (name: string) => `/content/spring/${name}.webp`;
const particles = (name: string) => [1, 2].map((i) => `/content/particles/${name}-${i}.webp`);
const sound = (name: string) => `/content/wonders/${name}.mp3`;

/** What the first bite does. The numbers are those of `ConvenienceFoodAfterEffectType`. */
const EFFECTS: Record<string, object | undefined> = {
  dango: { type: 3, effectImages: particles('petal'), size: 0.6, effectSound: sound('petals') },
  snowHare: { type: 0, characterImage: file('bath-bunny'), effectSound: sound('costume') },
  ghostBun: {
    type: 1,
    subType: 'blinking',
    effectImages: [1, 2, 3].map((i) => file(`ghost-${i}`)),
    size: 1,
    effectSound: sound('ghost'),
  },
  snowIce: {
    type: 2,
    effectImages: particles('snow'),
    size: 0.6,
    isRotate: true,
    effectSound: sound('snowfall'),
  },
  moonSoda: { type: 4, subtype: 'float', effectSound: sound('wings') },
};

const upTo = (count: number) => Array.from({ length: count }, (_, i) => i + 1);
const kebab = (key: string) => key.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);

/** What hand, basket and face show of a food. */
const eating = (picture: string, way: Way, states: number) => {
  const all = upTo(states)
    .map((i) => file(`${picture}-${i}`))
    .join();
  const box = { foodBoxImage: all, boxSize: 112, boxWidth: 1, boxHeight: 1 };
  if (way === 'pieces') {
    return {
      ...box,
      eatingType: EatingType.Pieces,
      pickedImage: upTo(states - 1)
        .map(() => file(`${picture}-piece`))
        .join(),
      pickedSize: 84,
      afterEatingPickedImage: file(`${picture}-bitten`),
      eatingImage: null,
    };
  }
  const held = { pickedImage: all, pickedSize: 96, afterEatingPickedImage: null };
  if (way === 'whole') {
    return { ...held, eatingType: EatingType.Whole, eatingImage: null };
  }
  if (way === 'dish') {
    return {
      ...held,
      ...box,
      eatingType: EatingType.Dish,
      pickedFoodBoxImage: '/content/store/coaster.webp',
      eatingImage: null,
    };
  }
  // The first face of a sip is never seen.
  const sips = upTo(states - 1).map((i) =>
    [i, i, i + 1].map((face) => file(`${picture}-sip-${face}`)),
  );
  return {
    ...held,
    eatingType: EatingType.Drink,
    pickedSize: 112,
    eatingImage: JSON.stringify(sips),
    eatingImageSpeed: 260,
  };
};

const record = ([id, key, name, way, states, reward, texture, emoji, face]: Row): HotSpringFood => {
  const isForPets = FOR_PETS.includes(key);
  const effect = EFFECTS[key];
  return {
    id,
    name,
    rewardAmount: reward,
    eaterType: isForPets ? EaterType.Pet : EaterType.Pobbi,
    emoji,
    ...eating(kebab(key), way, states),
    pickedWidth: 1,
    pickedHeight: 1,
    beforeEatingImage: isForPets ? null : '/content/faces/waiting.webp',
    chewingImage: isForPets || way === 'drink' ? null : '/content/faces/chewing.webp',
    chewingDuration: 700,
    afterEatingImage: face ? `/content/spring/${face}.webp` : null,
    eatingSound: `/content/foods/${texture}-bite.mp3`,
    chewingSound: `/content/foods/${texture}-chew.mp3`,
    afterEatingEffect: effect ? JSON.stringify(effect) : '',
    convenienceFoodPetMotions: isForPets ? afterEatingMotions : [],
  };
};

export const foods: ReadonlyMap<string, HotSpringFood> = new Map(
  rows.map((row) => [row[1], record(row)]),
);
