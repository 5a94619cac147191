/** Plays a sound effect once: a shipped file's name with `isShipped`, or else a whole address. */
export const playSound = (_source: string, _isShipped: boolean, _timeLimit?: number): void => {};
