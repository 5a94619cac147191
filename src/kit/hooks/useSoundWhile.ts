import { useEffect } from 'react';
import type { Sound } from '../Sound';

/** The noise of something that goes on. */
export const useSoundWhile = (isOn: boolean, sound: Sound) => {
  useEffect(() => {
    if (!isOn) return;
    sound.play();
    return () => sound.stop();
  }, [isOn, sound]);
};
