import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';
import { shuffleArray } from '../../kit/utils/shuffleArray';
import type { EmojiWay } from './flying';

/** The emojis that fly for a bite, with the ms until each of them leaves. */
export type Burst = (
  emojis: readonly string[],
) => { emoji: string; way: EmojiWay; delay: number }[];

const draw = (emojis: readonly string[], count: number): string[] => {
  const drawn = shuffleArray(emojis);
  return Array.from({ length: count }, (_, i) => drawn[i % drawn.length] ?? '');
};

/**
 * Three, one after the other, which leave to the left: out of the streamer's side, or wherever else.
 * In parts of the screen. Those of somebody beside the streamer leave to the right.
 */
export const besideStreamer =
  (height: number, side = 0.3, isToLeft = true): Burst =>
  (emojis) =>
    draw(emojis, 3).map((emoji, i) => ({
      emoji,
      delay: 300 * (i + 1),
      way: {
        x: side * SCREEN_WIDTH,
        y: height * SCREEN_HEIGHT,
        degree: isToLeft ? 180 : 0,
        upwards: (isToLeft ? 250 : -110) + 40 * Math.random(),
        fadeFrom: 0.1 * SCREEN_HEIGHT,
        end: 0,
      },
    }));

const cornerWay = (isLeft: boolean): EmojiWay => {
  const inwards = 10 + 70 * Math.random();
  const sway = 40 * Math.random() - 20;
  return {
    x: (isLeft ? 0.05 : 0.95) * SCREEN_WIDTH,
    y: 0.8 * SCREEN_HEIGHT,
    degree: isLeft ? inwards : 180 - inwards,
    upwards: (isLeft ? -90 : 270) + sway,
    fadeFrom: 0.6 * SCREEN_HEIGHT,
    end: 0.4 * SCREEN_HEIGHT,
  };
};

/** Two to five pairs, which rise from both lower corners. */
export const fromCorners: Burst = (emojis) =>
  draw(emojis, 2 + Math.floor(4 * Math.random())).flatMap((emoji, i) =>
    [true, false].map((isLeft) => ({ emoji, delay: 100 * (i + 1), way: cornerWay(isLeft) })),
  );
