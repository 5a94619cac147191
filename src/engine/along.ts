/** A number on its way through others at equal distances; `share` runs from 0 to 1. */
export const along = (points: readonly number[], share: number): number => {
  const at = Math.min(1, Math.max(0, share)) * (points.length - 1);
  const from = points[Math.floor(at)] ?? 0;
  const to = points[Math.ceil(at)] ?? from;
  return from + (at % 1) * (to - from);
};
