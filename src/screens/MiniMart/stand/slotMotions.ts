import { along } from '../../../engine/along';
import { SCREEN_HEIGHT } from '../../../kit/layout';

/** How a food lies beside its place, and how it is squashed. */
interface Pose {
  /** In layout units, downwards. */
  y: number;
  scaleX: number;
  scaleY: number;
  opacity: number;
}

/** Each list is a way at equal distances, from the beginning to the end. `y` in parts of the screen's height. */
interface Motion {
  /** In ms. */
  duration: number;
  y?: readonly number[];
  scaleX?: readonly number[];
  scaleY?: readonly number[];
  opacity?: readonly number[];
}

/** It falls in, squashes wide and springs back. */
export const DROP: Motion = {
  duration: 300,
  y: [-0.05, -0.021, -0.008, 0.009, 0.012, 0.005, 0],
  scaleX: [1, 1, 1, 1, 1.12, 1.04, 1],
  scaleY: [1, 1, 1, 1, 0.88, 0.97, 1],
  opacity: [0, 0.6, 0.9, 1, 1, 1, 1],
};

/** It comes out of a cloud and stays up to be seen: its lift goes down in the end. */
export const MIX: Motion = {
  duration: 950,
  scaleX: [0.6, 0.6, 1.15, 1, 1, 1, 1, 1, 1, 1],
  scaleY: [0.6, 0.6, 1.2, 1, 1, 1, 1, 1, 1, 1],
  opacity: [0, 0.4, 1, 1, 1, 1, 1, 1, 1, 1],
};

/** It squeezes together, flies up and is gone. */
export const LEAVE: Motion = {
  duration: 330,
  y: [0, -0.015, -0.02, -0.14, -0.22, -0.265],
  scaleX: [0.9, 0.7, 0.95, 0.75, 0.6, 0.5],
  scaleY: [1.2, 1.1, 1.05, 0.75, 0.6, 0.5],
  opacity: [1, 1, 1, 0.6, 0.25, 0],
};

const REST = [1];

export const poseOf = (motion: Motion | null, time: number): Pose => {
  const { duration = 1, y = [0], scaleX = REST, scaleY = REST, opacity = REST } = motion ?? {};
  const share = time / duration;
  return {
    y: SCREEN_HEIGHT * along(y, share),
    scaleX: along(scaleX, share),
    scaleY: along(scaleY, share),
    opacity: along(opacity, share),
  };
};
