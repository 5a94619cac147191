import type { ConvenienceStandInfo } from '../../../api/ConvenienceAPI';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';
import type { Loop } from '../../../platform/contract';

/** So long it takes to turn round at either end, as a share of the way. */
const TURN = 0.01;

/** How a figure drifts: out and back, looking where it goes, and up and down meanwhile. */
export const driftOf = ({ convenienceStandAnimation = {} }: ConvenienceStandInfo) => {
  const { xDistance = 0, yDistance = 0, xDuration, yDuration } = convenienceStandAnimation;
  const far = (SCREEN_WIDTH * xDistance) / 1000;
  const across: Loop = {
    duration: xDuration || 10_000,
    isEven: true,
    steps: [
      { at: 0, scaleX: -1 },
      { at: 0.5 - TURN, x: far, scaleX: -1 },
      { at: 0.5, x: far, scaleX: 1 },
      { at: 1 - TURN, x: 0, scaleX: 1 },
      { at: 1, scaleX: -1 },
    ],
  };
  const up: Loop = {
    duration: yDuration || 500,
    steps: [{ at: 0 }, { at: 0.5, y: (SCREEN_HEIGHT * yDistance) / 1000 }, { at: 1 }],
  };
  return { across, up };
};
