import { Type } from 'typebox';
import type { PuzzleFood } from '../../src/api/GlobalMissionAPI';
import { type Area, get, report } from '../core/area';
import { refuse } from '../core/refuse';
import { finishShow } from '../core/shows';
import { noteDone } from '../quest/progress';
import { isMascot } from './isMascot';

const list = (name: string, count: number) =>
  Array.from({ length: count }, (_, i) => `/puzzle/cake/${name}_${i + 1}.png`);

const cake: PuzzleFood = {
  beforeOpeningImage: list('big_cake', 4).join(),
  openingImages: list('cake_blow', 3).join(),
  foodBoxImage: ['/puzzle/cake/big_cake_off.png', ...list('big_cake_eaten', 9)].join(),
  boxSize: 400,
  boxWidth: 1,
  boxHeight: 1,
  pickedImage: list('slice', 9).join(),
  pickedSize: 160,
  pickedWidth: 1,
  pickedHeight: 1,
};

/** The mascot's puzzle. The delivery's roulette pays it. */
export const puzzle: Area = {
  path: '/globalMission',
  routes: [
    get('/puzzleFood', {}, () => ({ convenienceFood: cake })),

    report(
      '/completePuzzle',
      { puzzlePosition: Type.String({ maxLength: 4096 }) },
      ({ player, input, now }) => {
        if (!isMascot(input.puzzlePosition)) return refuse(400, 'Not a whole mascot');
        if (finishShow(player, 'puzzle', now)) noteDone(player, 'miniGame', 'play');
        return {};
      },
    ),
  ],
};
