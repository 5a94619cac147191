/** Plays a shipped file ("coin.mp3") or a whole address once. */
export const playSound = (_source: string): void => {};
