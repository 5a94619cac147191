import { ImageAssets } from '../../kit/ImageAssets';
import { deskFor } from '../../play/store/deskFor';
import { WRAPPING_TABLE } from '../../screens/ChristmasMarket/wrapping/useWrappings';
import { hungryPet, onAir, roulette } from './parts';
import { type Game, step } from './Step';

const market: Game = [
  step(
    'ChristmasStand',
    (_, { homeButtonInfo }) =>
      homeButtonInfo.christmasMarket2025
        ? [
            ImageAssets.loadingChristmasBg,
            ImageAssets.loadingChristmasGround,
            ImageAssets.christmasLoadingPobbi,
          ]
        : [],
    () => [ImageAssets.shineFace, ImageAssets.convenienceNextButton],
  ),
  step(
    'ChristmasPackage',
    () => WRAPPING_TABLE,
    () => [ImageAssets.rewardEffect],
  ),
  step('ChristmasEating', ({ uiResources, convenienceFoods = [] }, { userInfo }) => [
    uiResources?.eatingBackground,
    uiResources && deskFor(convenienceFoods, uiResources),
    ...onAir(),
    ...hungryPet(userInfo),
  ]),
  step('ChristmasResult', () => [
    ImageAssets.christmasResultBg,
    ImageAssets.christmasResultFrame,
    ...roulette(),
  ]),
];

export const games: readonly Game[] = [market];
