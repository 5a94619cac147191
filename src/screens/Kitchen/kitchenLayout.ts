import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';
import type { FruitListPlace } from '../../play/skewer/fruits/FruitList';
import type { ThreadingSettings } from '../../play/skewer/threading/ThreadingSettings';

export const FRUIT_LIST: FruitListPlace = {
  top: 0.25 * SCREEN_HEIGHT,
  width: 0.24 * SCREEN_WIDTH,
  height: 0.6 * SCREEN_HEIGHT,
};
const STICK_LEFT_MOVE_AMOUNT = 0.1 * SCREEN_WIDTH;
const STICK_LEFT_MOVE_DURATION = 500;
const STICK_MOVE_UP_AMOUNT = 0.05 * SCREEN_HEIGHT;
export const STICK_HEIGHT = 0.65 * SCREEN_HEIGHT;

export const THREADING: ThreadingSettings = {
  stick: {
    x: 0.6 * SCREEN_WIDTH,
    y: 0.6 * SCREEN_HEIGHT,
    width: 0.02 * STICK_HEIGHT,
    height: STICK_HEIGHT,
  },
  entryDepth: 0,
  turningSide: 0.2 * SCREEN_HEIGHT,
  fruitScale: 1,
  finish: {
    left: STICK_LEFT_MOVE_AMOUNT,
    up: STICK_MOVE_UP_AMOUNT,
    degrees: 10,
    duration: STICK_LEFT_MOVE_DURATION,
  },
  celebration: 1000,
};
