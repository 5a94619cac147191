import { Type } from 'typebox';
import { type Area, report } from '../core/area';
import { earnMoney } from '../core/player';
import { takeTurn } from '../core/shows';
import { noteDone } from '../quest/progress';

const PHOTOS = 8;

/** No game is over sooner, in ms. */
const SHORTEST_GAME = 10_000;

const rewardFor = (successCount: number): number => {
  if (successCount === 0) return 0;
  return successCount === PHOTOS ? 600 : 50 + 50 * successCount;
};

/** The photo chase: the mascot has to be inside the frame. */
export const photo: Area = {
  path: '/miniGame',
  routes: [
    report(
      '/end',
      { successCount: Type.Integer({ minimum: 0, maximum: PHOTOS }) },
      ({ player, input, now }) => {
        if (!takeTurn(player, now, SHORTEST_GAME)) return { result: { success: false } };
        const reward = rewardFor(input.successCount);
        earnMoney(player, reward);
        noteDone(player, 'miniGame', 'play');
        return { result: { success: true, reward } };
      },
    ),
  ],
};
