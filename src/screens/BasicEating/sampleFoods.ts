import { CounterEatingType, EatingType } from '../../api/enums';
import { ASSET_HOST } from '../../platform/settings';
import type { EdibleFood } from '../../play/table/EdibleFood';

const address = (path: string) => `${ASSET_HOST}/content/${path}.webp`;
const series = (path: string, numbers: number[]) =>
  numbers.map((number) => address(`${path}-${number}`)).join();
const sip = (number: number) => address(`store/lime-soda-sip-${number}`);

const common = {
  boxWidth: 1,
  boxHeight: 1,
  pickedWidth: 1,
  pickedHeight: 1,
  beforeEatingImage: address('faces/waiting'),
  chewingImage: address('faces/chewing'),
  chewingDuration: 700,
};

/** One from the canteen, one from the scooter and one from the store: each is eaten in its own way. */
export const sampleFoods: EdibleFood[] = [
  {
    ...common,
    eatingType: CounterEatingType.Bitten,
    numOfBites: 2,
    foodBoxImage: series('lunch/bread-side', [1, 2, 3, 4, 5]),
    boxSize: 172,
    boxWidth: 393,
    boxHeight: 433,
    pickedImage: series('lunch/bread-hand', [1, 2, 1, 2]),
    pickedSize: 105,
    eatingImage: address('faces/biting'),
    eatingSound: `${ASSET_HOST}/content/foods/soft-bite.mp3`,
  },
  {
    ...common,
    eatingType: EatingType.Munched,
    foodBoxImage: series('delivery/ramen', [1, 2, 3, 4, 5]),
    boxSize: 165,
    pickedImage: series('delivery/ramen-hand', [1, 1, 1, 1]),
    pickedSize: 100,
    eatingImage: series('delivery/ramen-slurp', [1, 2, 3]),
    eatingImageSpeed: 160,
    afterEatingImage: address('delivery/ramen-face'),
    eatingSound: `${ASSET_HOST}/content/foods/noodles-bite.mp3`,
  },
  {
    ...common,
    eatingType: EatingType.Drink,
    pickedImage: series('store/lime-soda', [1, 2, 3, 4]),
    pickedSize: 130,
    eatingImage: JSON.stringify([1, 2, 3].map((n) => [sip(n), sip(n), sip(n + 1)])),
    eatingImageSpeed: 260,
    chewingImage: null,
    afterEatingImage: address('store/lime-soda-face'),
    eatingSound: `${ASSET_HOST}/content/foods/fizzy-bite.mp3`,
  },
];
