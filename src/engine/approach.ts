const FRAME = 1000 / 60;

/** Goes this share of what is left in each sixtieth of a second, however long the frames are. */
export const approach = (value: number, goal: number, share: number, dt: number): number => {
  const next = goal + (value - goal) * (1 - share) ** (dt / FRAME);
  return Math.abs(goal - next) < 0.001 ? goal : next;
};
