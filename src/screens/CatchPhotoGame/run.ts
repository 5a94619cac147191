import { Easing } from 'react-native';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';
import { CATCH_PHOTO_GAME_CONFIG } from './photoLayout';
import type { Jump, Round } from './rounds';

/** The rounds in which he may turn a somersault, from 0, and how likely a jump is one. */
const FLIP_ELIGIBLE_STAGES = [3, 4, 5];
const FLIP_PROBABILITY = 0.3;
/** So much of the rise belongs to the run-up. */
const TAKE_OFF = 1 - 0.85 ** (1 / 3);

/** In ms. A somersault outlasts its jump. */
export const timesOf = ({ duration }: Jump) => {
  const rise = Math.max(60, Math.floor(duration * 0.3));
  const fall = Math.max(60, Math.floor(duration * 0.35));
  const rest = Math.max(60, duration - rise - fall);
  return { rise, fall, rest, flip: Math.max(240, Math.floor(Math.floor(duration * 1.6) * 0.85)) };
};

/** When the somersaults of a round begin, in ms. */
export const drawFlips = (index: number, jump: Jump): number[] => {
  const { rise, fall, rest, flip } = timesOf(jump);
  const flips: number[] = [];
  if (!FLIP_ELIGIBLE_STAGES.includes(index)) return flips;
  let lands = 0;
  for (
    let at = TAKE_OFF * rise;
    at < CATCH_PHOTO_GAME_CONFIG.TIMER_DURATION;
    at += rise + fall + rest
  ) {
    if (at < lands || Math.random() >= FLIP_PROBABILITY) continue;
    flips.push(at);
    lands = at + flip;
  }
  return flips;
};

/** What the mascot does at one moment. */
interface Moment {
  /** Of his left edge, in layout units. */
  x: number;
  scaleX: number;
  /** How high he is above the street. */
  height: number;
  /** Degrees, clockwise. */
  rotation: number;
}

/**
 * How he runs to and fro in a round: by its time alone, in ms. So he can be stopped, judged and tested at
 * any moment.
 */
export const runOf = ({ stage, jump, images }: Round, flips: readonly number[]) => {
  const size = stage.size * SCREEN_HEIGHT;
  const crossing = 2000 / stage.speed;
  const bend = 0.3 * stage.accelerationIntensity;
  const curve = Easing.bezier(0.5 - bend, 0, 0.5 + bend, 1);
  const { rise, fall, rest, flip } = timesOf(jump);
  const isThere = (time: number) => Math.floor(time / crossing) % 2 === 0;

  const heightAt = (time: number) => {
    const since = time % (rise + fall + rest);
    if (since < rise) return Easing.out(Easing.cubic)(since / rise);
    return 1 - Easing.quad(Math.min(1, (since - rise) / fall));
  };

  return (time: number): Moment => {
    const share = curve((time % crossing) / crossing);
    const scaleX = isThere(time) ? images.initialDirection : -images.initialDirection;
    const start = flips.find((at) => at <= time && time < at + flip);
    const turn = start === undefined ? 0 : ((isThere(start) ? -360 : 360) * (time - start)) / flip;
    return {
      x: -size + (isThere(time) ? share : 1 - share) * (SCREEN_WIDTH + size),
      scaleX,
      height: heightAt(time) * jump.height * SCREEN_HEIGHT,
      // He turns with his mirror image.
      rotation: turn * scaleX,
    };
  };
};
