import { upwards } from '../../../kit/widgets/FingerHint';
import type { Loop, Point } from '../../../platform/contract';
import { Step } from './MatchStriking';
import { MATCH, PIT, STRIKE, slotOf } from './matchPlaces';

/** What a finger shows to whoever hesitates. */
export const HINTS: { [step in Step]?: { at: Point; move: Loop } } = {
  [Step.Choosing]: { at: slotOf(2), move: upwards(0.5 * MATCH.height) },
  [Step.Waiting]: { at: STRIKE, move: upwards(STRIKE.y - PIT.y) },
};
