import { ParfaitContainerType as Type } from '../../src/api/enums';
import type { DecorationPlace, ParfaitContainer, ToppingRecord } from '../../src/api/ParfaitFood';
import { translations } from '../core/words';
import { type Dish, decoration, file, layer, scoops, special, spoon } from './foods';
import { crowns, layers, type Name, type Place, specials, type Topping, tubs } from './ingredients';
import { levelIdOf } from './levels';

interface Own extends Partial<ParfaitContainer> {
  type: Type;
  parfaitLevelId: number;
  foods: Dish[];
}

const container = (
  [id, , en, ko]: Name,
  picture: string,
  { foods, ...own }: Own,
): ParfaitContainer => ({
  id,
  name: en,
  parfaitTranslations: translations({ en, ko }, 'name'),
  containerImage: file(picture),
  lockedContainerImage: file(`${picture}-locked`),
  comingSoonContainerImage: file(`${picture}-coming`),
  pickedContainerImage: file(`${picture}-taken`),
  pickedImage: '',
  unPickedImage: '',
  pickedSize: 0,
  pickedWidth: 1,
  pickedHeight: 1,
  pickedSound: '',
  dropSound: '',
  combinationInfo: '',
  ...own,
  parfaitFoods: foods.map((food, i) => ({ ...food, id: 10 * id + i, parfaitContainerId: id })),
});

const layerContainers = layers.map(([id, picture, en, ko, level, texture, serving, emoji, face]) =>
  container([id, picture, en, ko], `bowl-${picture}`, {
    type: Type.Stack,
    parfaitLevelId: levelIdOf(level),
    ...spoon(picture),
    unPickedImage: file('spoon-empty'),
    pickedSound: `/content/servings/${serving}-take.mp3`,
    dropSound: `/content/servings/${serving}-drop.mp3`,
    foods: layer(picture, { texture, emoji, face: `foods/fruit-${face}-face` }),
  }),
);

const toppingsOf = (toppings: readonly Topping[]): ToppingRecord[] =>
  toppings.map(([picture, size, left, bottom], i) => ({
    id: i + 1,
    uri: file(`topping-${picture}`),
    size,
    bottom,
    left,
    width: 1,
    height: 1,
  }));

const tubContainers = tubs.map(([id, picture, en, ko, level, texture, scraping, emoji, toppings]) =>
  container([id, picture, en, ko], `tub-${picture}`, {
    type: Type.Icecream,
    parfaitLevelId: levelIdOf(level),
    pickedSound: `/content/parfait/scrape-${scraping}.mp3`,
    dropSound: '/content/parfait/scoop-drop.mp3',
    parfaitScoopingModal: {
      containerFrontImage: file(`tub-${picture}-top`),
      containerBackImage: file(`tub-${picture}-hollow`),
      scoopPattern: file(`tub-${picture}-pattern`),
      scoopBorder: file(`tub-${picture}-border`),
      toppingInfo: JSON.stringify(toppingsOf(toppings)),
    },
    foods: scoops(picture, toppings.length, { texture, emoji }),
  }),
);

/** Over the cream and before the rim. */
const placeOf = ([decoX, decoY, decoSize, decoRotation]: Place): DecorationPlace => ({
  decoX,
  decoY,
  decoSize,
  decoRotation,
  decoZindex: 1,
});

const crownContainers = crowns.map(([id, picture, en, ko, level, texture, emoji, face, place]) =>
  container([id, picture, en, ko], `dish-${picture}`, {
    type: Type.Decorator,
    parfaitLevelId: levelIdOf(level),
    pickedImage: file(`deco-${picture}`),
    unPickedImage: file('blank'),
    pickedSize: 130,
    pickedSound: '/content/parfait/topping-take.mp3',
    dropSound: '/content/parfait/topping-drop.mp3',
    foods: [decoration(picture, placeOf(place), { texture, emoji, face: `${face}-face` })],
  }),
);

const idsOf = (madeOf: string) =>
  madeOf.split(', ').flatMap((names, step) =>
    names.split(' ').map((name) => {
      const row = [layers, tubs, crowns][step]?.find(([, picture]) => picture === name);
      if (!row) throw new RangeError(`No ingredient ${name}`);
      return row[0];
    }),
  );

const specialContainers = specials.map(([id, picture, en, ko, texture, emoji, madeOf]) =>
  container([id, picture, en, ko], `special-${picture}-1`, {
    type: Type.Combination,
    parfaitLevelId: levelIdOf(1),
    combinationInfo: JSON.stringify({ parfaitContainerIds: idsOf(madeOf) }),
    foods: [special(picture, { texture, emoji })],
  }),
);

/** A place on a stand for something that isn't there yet. */
const coming = (id: number, picture: string) =>
  container([id, picture, 'Coming soon', '준비 중'], `bowl-${picture}`, {
    type: Type.Stack,
    parfaitLevelId: levelIdOf(10),
    foods: [],
  });

export const larder = {
  layers: [...layerContainers, coming(11, 'kiwi'), coming(12, 'cookies')],
  tubs: tubContainers,
  crowns: crownContainers,
  specials: specialContainers,
};

export const containers = [
  ...layerContainers,
  ...tubContainers,
  ...crownContainers,
  ...specialContainers,
];

export const foods = new Map(
  containers.flatMap(({ parfaitFoods }) => parfaitFoods).map((food) => [food.id, food]),
);
