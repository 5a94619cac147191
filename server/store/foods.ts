import type { ConvenienceFood } from '../../src/api/ConvenienceAPI';
import { ConvenienceFoodSizeType, EaterType, EatingType } from '../../src/api/enums';
import { translations } from '../core/words';
import { afterEatingMotions } from '../decor/wardrobe';
import { type LarderFood, larder } from './larder';
import { packed } from './packed';

/** Eaten with full cheeks. */
const MUNCHED = ['dumplings', 'macarons', 'gummies'];
/** No two pieces are alike. */
const COLOURFUL = ['macarons', 'gummies'];
const BIG = ['party-cake', 'pizza'];
const FOR_PETS = ['fish-tin', 'paw-biscuits', 'chew-bone', 'pet-milk'];

/** Thousandths of the shelf's or the screen's height for each unit of a package's picture. */
const ON_SHELF = 0.74;
const PACKAGE = 0.44;
const BIG_PACKAGE = 1.1;
/** A show pays more than the food has cost. */
const GAIN = 1.3;

const file = (name: string) => `/content/store/${name}.webp`;
const upTo = (count: number) => Array.from({ length: count }, (_, i) => i + 1);
const series = (name: string, count: number) => upTo(count).map((i) => file(`${name}-${i}`));

const square = (size: number) => ({ pickedSize: size, pickedWidth: 1, pickedHeight: 1 });

const box = (pictures: string, size: number) => ({
  foodBoxImage: pictures,
  boxSize: size,
  boxWidth: 1,
  boxHeight: 1,
});

/** The faces of a sip. The first one is never seen. */
const sip = (picture: string, i: number) =>
  [i, i, i + 1].map((face) => file(`${picture}-sip-${face}`));

const pieces = ({ picture, states }: LarderFood, boxes: string) => {
  const isBig = BIG.includes(picture);
  const isMunched = MUNCHED.includes(picture);
  const inHand = COLOURFUL.includes(picture)
    ? series(`${picture}-piece`, states - 1)
    : upTo(states - 1).map(() => file(`${picture}-piece`));
  return {
    ...square(isBig ? 130 : 80),
    ...box(boxes, isBig ? 240 : 130),
    eatingType: isMunched ? EatingType.Munched : EatingType.Pieces,
    pickedImage: inHand.join(),
    eatingImage: isMunched ? series('face-munch', 3).join() : null,
    eatingImageSpeed: 160,
  };
};

/** What hand, table and face show of a food. */
const eating = (food: LarderFood) => {
  const { picture, way, states } = food;
  const pictures = series(picture, states).join();
  if (way === 'pieces') return pieces(food, pictures);
  const whole = { ...square(130), pickedImage: pictures, eatingImage: null };
  if (way === 'whole') return { ...whole, eatingType: EatingType.Whole };
  if (way === 'drink') {
    return {
      ...whole,
      eatingType: EatingType.Drink,
      eatingImage: JSON.stringify(upTo(states - 1).map((i) => sip(picture, i))),
      eatingImageSpeed: 260,
    };
  }
  return {
    ...whole,
    ...box(pictures, 130),
    eatingType: EatingType.Dish,
    pickedFoodBoxImage: file('coaster'),
  };
};

const foodRecord = (food: LarderFood): ConvenienceFood => {
  const { picture, name, price, packing, texture } = food;
  const isBig = BIG.includes(picture);
  const isForPets = FOR_PETS.includes(picture);
  return {
    id: food.id,
    name: name.en,
    convenienceFoodTranslations: translations(name, 'name'),
    price,
    rewardAmount: Math.round((GAIN * price) / 10) * 10,
    eaterType: isForPets ? EaterType.Pet : EaterType.Pobbi,
    sizeType: isBig ? ConvenienceFoodSizeType.Big : ConvenienceFoodSizeType.Default,
    emoji: food.emoji,
    ...packed(food, file, { onShelf: ON_SHELF, packed: isBig ? BIG_PACKAGE : PACKAGE }),
    packageSound: `/content/packages/${packing}-open.mp3`,
    ...eating(food),
    beforeEatingImage: isForPets ? null : '/content/faces/waiting.webp',
    chewingImage: isForPets || food.way === 'drink' ? null : '/content/faces/chewing.webp',
    chewingDuration: 700,
    afterEatingImage: food.face,
    afterEatingPickedImage: null,
    eatingSound: `/content/foods/${texture}-bite.mp3`,
    chewingSound: `/content/foods/${texture === 'noodles' ? 'chewy' : texture}-chew.mp3`,
    afterEatingEffect: '',
    convenienceFoodPetMotions: isForPets ? afterEatingMotions : [],
  };
};

const foods = new Map(larder.map((food) => [food.picture, foodRecord(food)]));

export const foodCalled = (picture: string): ConvenienceFood => {
  const food = foods.get(picture);
  if (!food) throw new Error(`No food is called ${picture}`);
  return food;
};

export const findFood = (id: number) => [...foods.values()].find((food) => food.id === id);
