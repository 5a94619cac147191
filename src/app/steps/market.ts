import { mealPictures } from '../../play/room/pet/petBox';
import * as christmas from '../../screens/ChristmasMarket/marketPictures';
import { ifThere } from './ifThere';
import { type Game, result, step } from './Step';

const market: Game = [
  step(
    'ChristmasStand',
    ifThere('christmasMarket2025', christmas.sleighPictures),
    christmas.paidPictures,
  ),
  step('ChristmasPackage', christmas.wrappingPictures, christmas.wrappedPictures),
  step('ChristmasEating', christmas.showPictures, mealPictures),
  result('ChristmasResult', christmas.resultPictures),
];

export const games: readonly Game[] = [market];
