import { Animated, Easing, type ViewStyle } from 'react-native';
import { timing } from '../../../kit/animate';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';
import type { AfterEatingEffectInfo } from './parseAfterEatingEffect';

/** Where one picture appears in the dark. */
interface Slot {
  top: number;
  left: number;
  width: number;
  height: number;
  /** In degrees. */
  tilt: number;
}

/** Rows and columns, in shares of the stage. */
type Grid = readonly [rows: readonly number[], columns: readonly number[]];

/** Where pictures appear in a show. */
export interface Haunts {
  blinking: readonly Slot[];
  hands: readonly Slot[];
}

interface Haunting {
  slots: (size: number, haunts: Haunts) => readonly Slot[];
  /** How a picture looks while its value runs from 0 to 1. */
  look: (value: Animated.Value, slot: Slot, size: number) => Animated.WithAnimatedValue<ViewStyle>;
  duration: number;
  easing?: (value: number) => number;
  /** How long a picture waits, by its place among those that have loaded. */
  delay: (place: number) => number;
  /** How long all stay as they are when the last one has moved. */
  rest: number;
}

const around = (reach: number) => (2 * Math.random() - 1) * reach;

const scatter = ([rows, columns]: Grid, reach: number): Slot[] =>
  Array.from({ length: rows.length * columns.length }, (_, i) => {
    const row = rows[Math.floor(i / columns.length)] ?? 0;
    const column = columns[i % columns.length] ?? 0;
    const scale = 1 + Math.random() * 0.7;
    return {
      top: SCREEN_HEIGHT * (row + around(reach) - 0.05),
      left: SCREEN_WIDTH * (column + around(reach) - 0.1),
      width: 0.2 * SCREEN_WIDTH * scale,
      height: 0.1 * SCREEN_HEIGHT * scale,
      tilt: around(10),
    };
  });

/** To be drawn once for a show, not for each effect: whoever haunts it knows their places. */
export const createHaunts = (blinking: Grid, hands: Grid): Haunts => ({
  blinking: scatter(blinking, 0.05),
  hands: scatter(hands, 0.1),
});

/** For a streamer in the middle. */
export const USUAL_HAUNTS = createHaunts(
  [
    [0.1, 0.25, 0.35],
    [0.15, 0.38, 0.62, 0.9],
  ],
  [
    [0.2, 0.25, 0.35, 0.2],
    [0.3, 0.4, 0.5, 0.6, 0.7],
  ],
);

/** Out of order, so that nobody knows where the next one opens. */
const BLINK_DELAYS = [2300, 1400, 500, 2900, 800, 3800, 3500, 1100, 2600, 3200, 1700, 2000];

const turned = ({ tilt }: Slot, size: number) => [{ rotate: `${tilt}deg` }, { scale: size }];

const blinking: Haunting = {
  slots: (_, { blinking }) => blinking,
  look: (opacity, slot, size) => ({ opacity, transform: turned(slot, size) }),
  duration: 1500,
  delay: (place) => BLINK_DELAYS[place] ?? 0,
  rest: 2000,
};

const hands: Haunting = {
  slots: (_, { hands }) => hands,
  look: (value, slot, size) => ({
    opacity: value.interpolate({ inputRange: [0, 0.01, 0.3, 1], outputRange: [0, 1, 1, 0] }),
    transform: turned(slot, size),
  }),
  duration: 2000,
  delay: (place) => 200 * place,
  rest: 0,
};

const passEffect: Haunting = {
  slots: (size) => {
    const side = 0.1 * SCREEN_HEIGHT * size;
    return [{ top: 0.24 * SCREEN_HEIGHT, left: -side, width: side, height: side, tilt: 0 }];
  },
  look: (value, { width }) => ({
    transform: [
      {
        translateX: value.interpolate({
          inputRange: [0, 1],
          outputRange: [0, SCREEN_WIDTH + width],
        }),
      },
    ],
  }),
  duration: 3000,
  easing: Easing.linear,
  delay: () => 0,
  rest: 0,
};

const HAUNTINGS: Record<string, Haunting> = { blinking, hands, passEffect };

/** The pictures of an effect in their places, and how they move. */
export const createHaunting = (
  { subType = '', size, effectImages }: AfterEatingEffectInfo,
  haunts: Haunts,
) => {
  const haunting = HAUNTINGS[subType] ?? blinking;
  const slots = haunting.slots(size, haunts);
  // A single picture is any of them.
  const first = slots.length === 1 ? Math.floor(Math.random() * effectImages.length) : 0;
  const pictures = slots.map((slot, i) => {
    const { tilt: _, ...place } = slot;
    const value = new Animated.Value(0);
    return {
      key: i,
      source: effectImages[(first + i) % effectImages.length],
      value,
      style: [place, haunting.look(value, slot, size)],
      isLoaded: false,
    };
  });

  /** Moves what has loaded by now. A picture that comes later stays away. */
  const move = () =>
    Animated.parallel(
      pictures
        .filter(({ isLoaded }) => isLoaded)
        .map(({ value }, place) => {
          const { duration, easing, delay } = haunting;
          return timing(value, { toValue: 1, duration, easing, delay: delay(place) });
        }),
    );

  return { pictures, move, rest: haunting.rest };
};
