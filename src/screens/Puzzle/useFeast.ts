import { useReducer, useState } from 'react';
import type { PuzzleFood } from '../../api/GlobalMissionAPI';
import { Sky } from '../../engine/Sky';
import { useGameLoop } from '../../engine/useGameLoop';
import { useLatest } from '../../kit/hooks/useLatest';
import { useSoundPools } from '../../kit/hooks/useSoundPools';
import { checkAndTriggerHaptic } from '../../kit/utils/checkAndTriggerHaptic';
import type { PictureSource } from '../../platform/contract';
import { ASSET_HOST } from '../../platform/settings';
import { tossJoy } from '../../play/arcade/Joy';
import { cakeOf } from './cake';
import { Feast, MOUTH } from './Feast';

const SOUNDS = {
  pick: ['fruit_select.mp3', 2],
  blow: [`${ASSET_HOST}/glacette/SecondDailyReward/whooo.mp3`, 1],
  bite: [`${ASSET_HOST}/content/foods/soft-bite.mp3`, 2],
  chew: [`${ASSET_HOST}/content/foods/soft-chew.mp3`, 2],
} as const;

/** By the names of the looks that they stand for. */
const named = (name: string, pictures: readonly string[]): Record<string, PictureSource> =>
  Object.fromEntries(pictures.map((picture, i) => [`${name}${i}`, picture]));

/** A cake that is eaten once its pictures are there. */
export const useFeast = (food: PuzzleFood | undefined, onEnd: () => void) => {
  const play = useSoundPools(SOUNDS);
  const latest = useLatest({ onEnd });
  const [, drawAnew] = useReducer((count: number) => count + 1, 0);
  const [sky] = useState(() => new Sky(20));
  const [{ feast, pictures }] = useState(() => {
    const { candles, blows, cakes, slices, cakeSize, sliceSize } = cakeOf(food);
    const counts = { candles: candles.length, blows: blows.length, slices: slices.length };
    return {
      feast: new Feast(counts, cakeSize, sliceSize, {
        onSound: play,
        onBite: () => {
          checkAndTriggerHaptic('impactHeavy');
          tossJoy(sky, MOUTH);
        },
        onChange: drawAnew,
        onEnd: () => latest.current.onEnd(),
      }),
      pictures: {
        cake: { ...named('candle', candles), ...named('blow', blows), ...named('cake', cakes) },
        slice: named('slice', slices),
      },
    };
  });
  const { runGameLoop, clearGameLoop } = useGameLoop((dt) => {
    feast.update(dt);
    feast.render();
  });
  return { feast, pictures, sky, start: runGameLoop, hold: clearGameLoop };
};
