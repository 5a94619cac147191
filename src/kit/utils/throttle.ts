/** Passes on the first call of every `ms`; the others are dropped. */
export const throttle = <Args extends unknown[]>(fn: (...args: Args) => void, ms: number) => {
  let last = 0;
  return (...args: Args): void => {
    const now = Date.now();
    if (now - last < ms) return;
    last = now;
    fn(...args);
  };
};
