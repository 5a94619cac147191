import { Sounds } from './sounds';

/** A tick that comes later than that would seem to belong to something else. */
const LATE_MS = 1000;

/** The sound of every button, also of those in dialogs and on ads. */
export const tick = (): void => {
  const pressed = Date.now();
  const player = Sounds.open('tap.mp3', (error) => {
    if (error || Date.now() - pressed > LATE_MS) player.release();
    else player.play(() => player.release());
  });
};
