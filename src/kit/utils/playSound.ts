import { Sound } from '../Sound';

/**
 * Plays a shipped file ("coin.mp3") or a whole address once. The same sound, still playing, gives way;
 * one that overlaps with itself needs `Sound` objects of its own.
 */
export const playSound = (source: string): void => {
  Sound.playOnce(source).catch(console.error);
};
