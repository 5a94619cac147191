import type { Animated } from 'react-native';
import { between } from '../../../kit/between';
import { SCREEN_HEIGHT } from '../../../kit/layout';

/** Of both finished skewers, tip up and side by side. */
const SCALE = 1.35;
const LEAN = 14;
const ASIDE = 0.061 * SCREEN_HEIGHT;
const DOWN = 0.11 * SCREEN_HEIGHT;

/** From the pot to the left (-1) or right (1) half of the screen, with the tips apart. */
export const raised = (progress: Animated.Value, side: -1 | 1) => [
  { translateX: between(progress, [0, side * ASIDE]) },
  { translateY: between(progress, [0, DOWN]) },
  { rotate: between(progress, ['0deg', `${side * (LEAN - 180)}deg`]) },
  { scale: between(progress, [1, 0.9, SCALE]) },
];
