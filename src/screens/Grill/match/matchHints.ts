import type { Loop, Point } from '../../../platform/contract';
import { Step } from './MatchStriking';
import { MATCH, PIT, STRIKE, slotOf } from './matchPlaces';

/** A finger that goes so far up and lets go. */
const upwards = (way: number): Loop => ({
  duration: 2000,
  steps: [
    { at: 0, opacity: 0 },
    { at: 0.15, scaleX: 0.86, scaleY: 0.86, opacity: 1 },
    { at: 0.7, y: -way, scaleX: 0.86, scaleY: 0.86, opacity: 1 },
    { at: 0.85, y: -way, opacity: 0 },
    { at: 1, opacity: 0 },
  ],
});

/** What a finger shows to whoever hesitates. */
export const HINTS: { [step in Step]?: { at: Point; move: Loop } } = {
  [Step.Choosing]: { at: slotOf(2), move: upwards(0.5 * MATCH.height) },
  [Step.Waiting]: { at: STRIKE, move: upwards(STRIKE.y - PIT.y) },
};
