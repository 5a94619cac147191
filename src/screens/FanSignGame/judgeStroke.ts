import type { Point } from '../../platform/contract';
import {
  isCaret,
  isCircle,
  isDash,
  isLShape,
  isThree,
  isUVShape,
  removeDuplicatePoints,
} from './shapes';

/** What fans wish for, by the names that the server gives them. */
export enum answerType {
  'Lowercase U' = 'Lowercase U',
  'Uppercase V' = 'Uppercase V',
  Caret = 'Caret',
  Circle = 'Circle',
  Heart = 'Heart',
  'Uppercase L' = 'Uppercase L',
  Dash = 'Dash',
  Sign = 'Sign',
  Three = 'Three',
}

type Shows = (points: readonly Point[]) => boolean;

const showsThree: Shows = (points) => isThree(points, 2);

const TESTS: { [shape: string]: Shows | undefined } = {
  [answerType['Lowercase U']]: isUVShape,
  [answerType['Uppercase V']]: isUVShape,
  [answerType.Caret]: isCaret,
  [answerType.Circle]: isCircle,
  [answerType.Heart]: isCircle,
  [answerType['Uppercase L']]: isLShape,
  [answerType.Dash]: isDash,
  [answerType.Sign]: showsThree,
  [answerType.Three]: showsThree,
};

/** Whether a stroke is what a fan has wished for. A tap is nothing. */
export const isRight = (shape: string, stroke: readonly Point[]): boolean => {
  const points = removeDuplicatePoints(stroke);
  return points.length > 1 && (TESTS[shape]?.(points) ?? false);
};
