import { HotSpringCosmeticType, HotSpringApplyEffectType as Type } from '../../src/api/enums';
import type { HotSpringApplyEffect, HotSpringCosmetic } from '../../src/api/HotSpringAPI';

const file = (name: string) => `/content/spring/${name}.webp`;
const face = (name: string) => `/content/spring/face-${name}.webp`;

type Sides = [size: number, width: number, height: number];

/** What all things of a kind have in common. */
interface Kind {
  /** In the basket, and in the hand. */
  display: Sides;
  picked: Sides;
  /** The streamer's faces before, meanwhile and afterwards. */
  faces: [before: string, meanwhile: string, after: string];
  effect: HotSpringApplyEffect;
}

const mask: Kind = {
  display: [104, 180, 226],
  picked: [130, 300, 260],
  faces: ['curious', 'resting', 'glowing'],
  effect: { type: Type.Mask, duration: 3000 },
};
const toothbrush: Kind = {
  display: [44, 420, 150],
  picked: [58, 420, 150],
  faces: ['show-teeth', 'brushing', 'brushed'],
  effect: { type: Type.ToothBrush, duration: 2500, effectImage: [file('foam')] },
};
const soap: Kind = {
  display: [84, 300, 250],
  picked: [94, 300, 250],
  faces: ['curious', 'soaping', 'soaped'],
  effect: { type: Type.Soap, duration: 2500, effectImage: [file('bubble')] },
};
const hairbrush: Kind = {
  display: [56, 400, 170],
  picked: [72, 400, 170],
  faces: ['curious', 'combing', 'combed'],
  effect: { type: Type.HairComb, duration: 2500, effectImage: [file('glint')] },
};
const bomb: Kind = {
  display: [90, 1, 1],
  picked: [90, 1, 1],
  faces: ['looking-up', 'curious', 'scented'],
  effect: { type: Type.BathBomb },
};
const toys = (after = 'glowing'): Kind => ({
  display: [108, 1, 1],
  picked: [108, 1, 1],
  faces: ['looking-up', 'curious', after],
  effect: { type: Type.Floating },
});

type Row = [
  id: number,
  key: string,
  name: string,
  kind: Kind,
  picture: string,
  reward: number,
  emoji: string,
];

// biome-ignore format: a table is read in columns
const rows: Row[] = [
  [ 1, 'strawberryMask', 'Strawberry Mask',     mask,             'mask-strawberry', 120, '🍓,✨,😌'],
  [ 2, 'kittenMask',     'Kitten Mask',         mask,             'mask-kitten',     120, '🐱,✨,😌'],
  [ 3, 'cucumberMask',   'Cucumber Mask',       mask,             'mask-cucumber',   120, '🥒,✨,😌'],
  [ 4, 'toothbrush',     'Bear Toothbrush',     toothbrush,       'toothbrush',      100, '🪥,🫧,😁'],
  [ 5, 'pawSoap',        'Paw Soap',            soap,             'soap-paw',        100, '🧼,🫧,😆'],
  [ 6, 'starSoap',       'Star Soap',           soap,             'soap-star',       100, '🧼,🫧,😆'],
  [ 7, 'hairbrush',      'Heart Hairbrush',     hairbrush,        'hairbrush',       100, '💇‍♀️,✨,💗'],
  [ 8, 'roseBomb',       'Rose Bath Ball',      bomb,             'bomb-rose',       130, '🌹,💗,🥰'],
  [ 9, 'citronBomb',     'Citron Bath Ball',    bomb,             'bomb-citron',     130, '🍋,💛,😊'],
  [10, 'galaxyBomb',     'Galaxy Bath Ball',    bomb,             'bomb-galaxy',     150, '🌌,💫,🤩'],
  [11, 'ducks',          'Pail of Ducks',       toys('duckling'), 'toys-ducks',      120, '🦆,💛,😆'],
  [12, 'blossoms',       'Pail of Blossoms',    toys(),           'toys-blossoms',   120, '🌸,🪷,🥰'],
  [13, 'citrus',         'Pail of Citrus',      toys(),           'toys-citrus',     120, '🍊,🍋,😊'],
  [14, 'sea',            'Pail of Sea Friends', toys(),           'toys-sea',        120, '🐳,⭐,😆'],
  [15, 'goldMask',       'Golden Mask',         mask,             'mask-gold',       300, '👑,✨,🤩'],
  [16, 'rainbowBomb',    'Rainbow Bath Ball',   bomb,             'bomb-rainbow',    300, '🌈,☁️,🤩'],
];

const FOR_AN_AD = ['goldMask', 'rainbowBomb'];

/** How large the things from a pail are beside one another. */
const TOY_SIZES = [340, 340, 300, 380];

/** Its own pictures of the effect. */
const effectOf = (kind: Kind, picture: string): HotSpringApplyEffect => {
  const { type } = kind.effect;
  if (type === Type.Mask) return { ...kind.effect, effectImage: [file(picture)] };
  if (type === Type.BathBomb) {
    return { ...kind.effect, effectImage: [file(picture.replace('bomb', 'water'))] };
  }
  if (type !== Type.Floating) return kind.effect;
  const effectImages = TOY_SIZES.map((size, i) => ({
    effectImage: file(`${picture}-${i + 1}`),
    size,
    width: 1,
    height: 1,
  }));
  return { ...kind.effect, effectImages };
};

const record = ([id, key, name, kind, picture, reward, emoji]: Row): HotSpringCosmetic => {
  const { display, picked, faces } = kind;
  const isMask = kind === mask;
  return {
    id,
    name,
    type: FOR_AN_AD.includes(key) ? HotSpringCosmeticType.Ad : HotSpringCosmeticType.Default,
    applyEffect: JSON.stringify({ ...effectOf(kind, picture), faceImage: face(faces[1]) }),
    displayImage: file(isMask ? `${picture}-pouch` : picture),
    displaySize: display[0],
    displayWidth: display[1],
    displayHeight: display[2],
    pickedImage: file(isMask ? `${picture}-hand` : picture),
    pickedSize: picked[0],
    pickedWidth: picked[1],
    pickedHeight: picked[2],
    rewardAmount: reward,
    emoji,
    beforeApplyImage: face(faces[0]),
    afterApplyImage: face(faces[2]),
  };
};

export const cosmetics: ReadonlyMap<string, HotSpringCosmetic> = new Map(
  rows.map((row) => [row[1], record(row)]),
);
