import { Type } from 'typebox';
import { FruitStatus, FruitType } from '../../src/api/enums';
import type { KitchenFruit, KitchenInfo } from '../../src/api/KitchenInfo';
import { type Area, get, post } from '../core/area';
import { memory, type Player, payMoney } from '../core/player';
import { refuse } from '../core/refuse';
import { fill, translations, wordsFor } from '../core/words';
import { type Fruit, fruits } from './fruits';
import { skewerThemes } from './skewerThemes';

const kitchenOf = memory('kitchen', () => ({ boughtFruits: [] as number[] }));

const isFree = (fruit: Fruit) => fruit.price === 0 && !fruit.byAd;

export const ownsFruit = (player: Player, fruit: Fruit) =>
  isFree(fruit) || kitchenOf(player).boughtFruits.includes(fruit.id);

/** From a fruit's id to the number by which shows with guests know it. */
export const newIdOf = ({ id }: Fruit) => 100 + id;

/** The fruit as this player sees it. */
export const fruitRecord = (player: Player, fruit: Fruit): KitchenFruit => {
  const { id, name, day, price, size, lean } = fruit;
  const path = `/content/foods/fruit-${fruit.picture}`;
  const dayName = fill({ en: 'Day {day}', ko: '{day}일차' }, 'day', { en: String(day) });
  const owned = ownsFruit(player, fruit);
  const isNew = !owned && !fruit.byAd && day > 1 && day === player.day;
  return {
    id,
    newId: newIdOf(fruit),
    name: name.en,
    fruitTranslations: translations(name, 'name'),
    type: fruit.byAd ? FruitType.AD : FruitType.COMMON,
    owned,
    status: isNew ? FruitStatus.NEW : FruitStatus.DEFAULT,
    stageId: day,
    stage: { displayName: wordsFor(dayName, player.languageCode) },
    price,
    thumbnailImage: `${path}-thumbnail.webp`,
    normalImage: `${path}.webp`,
    sugarCoatedImage: `${path}-candied.webp`,
    afterEatingImage: `${path}-face.webp`,
    size,
    width: 1,
    height: 1,
    rotationDegree: lean,
    eatingSound: `${path}-bite.mp3`,
    chewingSound: `${path}-chew.mp3`,
  };
};

export const kitchen: Area = {
  path: '/kitchen',
  routes: [
    get('/info', {}, ({ player }): { kitchenInfo: KitchenInfo } => ({
      kitchenInfo: {
        kitchenFruits: fruits.map((fruit) => fruitRecord(player, fruit)),
        glacetteThemes: skewerThemes,
      },
    })),

    post('/buyFruit', { fruitId: Type.Integer() }, ({ player, input }) => {
      const fruit = fruits.find(({ id }) => id === input.fruitId);
      if (!fruit) return refuse(404, 'No such fruit');
      const answer = (statusCode: number) => ({
        statusCode,
        purchasedFruit: fruitRecord(player, fruit),
      });
      if (ownsFruit(player, fruit)) return answer(402);
      if (fruit.byAd || fruit.day > player.day) return answer(403);
      if (!payMoney(player, fruit.price)) return answer(401);
      kitchenOf(player).boughtFruits.push(fruit.id);
      return answer(201);
    }),
  ],
};
