/** Passes on the first call of every `ms`; the others are dropped. */
export const throttle = <Args extends unknown[]>(fn: (...args: Args) => void, ms: number) => {
  let last = 0;
  return (...args: Args): void => {
    const now = Date.now();
    // A clock that was set back must not keep everything waiting until it is as late again.
    if (Math.abs(now - last) < ms) return;
    last = now;
    fn(...args);
  };
};
