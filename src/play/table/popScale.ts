/** What is taken pops out of the hand: so long, and so far beyond its size. */
export const POP = 200;
const PEAK = 0.9;
const SCALE = 1.1;

/** So many ms after it was taken. */
export const popScale = (time: number): number => {
  const part = Math.min(1, time / POP);
  if (part < PEAK) return (SCALE * part) / PEAK;
  return SCALE - ((SCALE - 1) * (part - PEAK)) / (1 - PEAK);
};
