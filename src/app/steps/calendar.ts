import { gardenPictures } from '../../screens/AdventCalendar/adventPictures';
import { cakePictures } from '../../screens/EventAttendance/cakePictures';
import * as recap from '../../screens/Recap/awardPictures';
import { RACE_PICTURES } from '../../screens/Recap/race/RecapAnimationScreenWrapper';
import { TROPHIES } from '../../screens/Recap/race/Trophy';
import { ifThere } from './ifThere';
import { type Game, step } from './Step';

const awards: Game = [
  step('RecapIntro', ifThere('recap', recap.galaPictures), recap.shadePictures),
  step(
    'RecapAnimation',
    () => RACE_PICTURES,
    () => TROPHIES,
  ),
  step('RecapResult', recap.winnerPictures),
  step('RecapShare', recap.awardCardPictures, recap.outfitPictures),
];

const advent: Game = [step('AdventCalendar', ifThere('adventCalendar2025', gardenPictures))];

/** In place of Home, when the game opens. */
const anniversary: Game = [step('EventAttendance', cakePictures)];

export const games: readonly Game[] = [awards, advent, anniversary];
