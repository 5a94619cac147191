import type { ConvenienceFood } from '../../src/api/ConvenienceAPI';
import {
  ConvenienceFoodAfterEffectType,
  ConvenienceFoodSizeType,
  EaterType,
  EatingType,
} from '../../src/api/enums';
import { translations } from '../core/words';
import { afterEatingMotions } from '../decor/wardrobe';
import { packed } from '../store/packed';
import { baked, given, larder, type MarketFood } from './larder';

const BIG = ['yule-log', 'ginger-house'];
const FOR_PETS = ['pet-stocking'];

/** Thousandths of the stall's or the screen's height for each unit of a package's picture. */
const ON_STALL = 0.84;
const PACKAGE = 0.54;
const BIG_PACKAGE = 0.9;
/** On the table, in thousandths of the screen's height. */
const OPENED = 150;
const FEAST = 260;
const PIECE = 90;
/** A show pays more than the food has cost. */
const GAIN = 1.3;

const file = (name: string) => `/content/christmas/${name}.webp`;
const upTo = (count: number) => Array.from({ length: count }, (_, i) => i + 1);

const WAYS = {
  whole: EatingType.Whole,
  pieces: EatingType.Pieces,
  drink: EatingType.Drink,
  dish: EatingType.Dish,
};

/** It rains or snows for whoever tastes these. */
const WONDERS: { [picture: string]: object } = {
  'candy-cane': {
    type: ConvenienceFoodAfterEffectType.Drop,
    effectSound: '/content/wonders/rain.mp3',
    size: 1,
    effectImages: [file('candy-cane-1'), file('snowmen-piece')],
    isRotate: true,
  },
  cocoa: {
    type: ConvenienceFoodAfterEffectType.Drop,
    effectSound: '/content/wonders/snowfall.mp3',
    size: 0.8,
    effectImages: [1, 3, 5].map((flake) => `/adventcalendar/2023/snow_${flake}.png`),
    isRotate: true,
  },
};

const foodRecord = (food: MarketFood): ConvenienceFood => {
  const { id, picture, name, price, way, states, width, height, texture } = food;
  const isBig = BIG.includes(picture);
  const isForPets = FOR_PETS.includes(picture);
  const isChewed = !isForPets && way !== 'drink';
  const pictures = upTo(states).map((state) => file(`${picture}-${state}`));
  const isBoxed = way === 'pieces' || way === 'dish';
  const pieces = pictures.slice(1).map(() => file(`${picture}-piece`));
  return {
    id,
    name: name.en,
    convenienceFoodTranslations: translations(name, 'name'),
    price,
    rewardAmount: Math.round((GAIN * price) / 10) * 10,
    eaterType: isForPets ? EaterType.Pet : EaterType.Pobbi,
    eatingType: WAYS[way],
    sizeType: isBig ? ConvenienceFoodSizeType.Big : ConvenienceFoodSizeType.Default,
    emoji: food.emoji,
    ...packed(food, file, { onShelf: ON_STALL, packed: isBig ? BIG_PACKAGE : PACKAGE }),
    packageSound: '',
    pickedImage: (way === 'pieces' ? pieces : pictures).join(),
    pickedSize: way === 'pieces' ? PIECE : OPENED,
    pickedWidth: 1,
    pickedHeight: 1,
    foodBoxImage: isBoxed ? pictures.join() : undefined,
    // The table gives it its package's proportions: a slim one has to be larger to appear equal.
    boxSize: isBig ? FEAST : Math.round((OPENED * height) / width),
    pickedFoodBoxImage: way === 'dish' ? '/content/store/coaster.webp' : undefined,
    beforeEatingImage: isForPets ? null : '/content/faces/waiting.webp',
    eatingImage: null,
    chewingImage: isChewed ? '/content/faces/chewing.webp' : null,
    chewingDuration: isChewed ? 700 : 0,
    afterEatingImage: food.delights ? '/content/faces/delighted.webp' : null,
    afterEatingPickedImage: null,
    eatingSound: `/content/foods/${texture}-bite.mp3`,
    chewingSound: `/content/foods/${texture}-chew.mp3`,
    afterEatingEffect: WONDERS[picture] ? JSON.stringify(WONDERS[picture]) : '',
    convenienceFoodPetMotions: isForPets ? afterEatingMotions : [],
  };
};

const sold = new Map(larder.map((food) => [food.picture, foodRecord(food)]));

/** What the oven bakes, and what the balloonist brings. */
export const bakedFoods = baked.map(foodRecord);
export const givenFoods = given.map(foodRecord);

export const marketFoods = [...sold.values(), ...bakedFoods, ...givenFoods];

export const foodCalled = (picture: string): ConvenienceFood => {
  const food = sold.get(picture);
  if (!food) throw new Error(`No food is called ${picture}`);
  return food;
};
