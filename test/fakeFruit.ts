import { FruitStatus, FruitType } from '../src/api/enums';
import type { KitchenFruit } from '../src/api/KitchenInfo';

/** A fruit that the player owns. */
export const fakeFruit = (changes: Partial<KitchenFruit> = {}): KitchenFruit => ({
  id: 1,
  newId: 101,
  name: 'Strawberry',
  fruitTranslations: [],
  type: FruitType.COMMON,
  owned: true,
  status: FruitStatus.DEFAULT,
  stageId: 1,
  stage: { displayName: 'Day 1' },
  price: 300,
  thumbnailImage: 'https://game.test/strawberry-small.png',
  normalImage: 'https://game.test/strawberry.png',
  sugarCoatedImage: 'https://game.test/strawberry-candied.png',
  size: 80,
  width: 1,
  height: 1,
  rotationDegree: 20,
  eatingSound: 'https://game.test/strawberry-bite.mp3',
  chewingSound: 'https://game.test/strawberry-chew.mp3',
  ...changes,
});
