/** Whether a line from (x1, y1) to (x2, y2) meets a rectangle, its edge included: Liang and Barsky's test. */
export const segmentIntersectsRect = (
  x1: number,
  y1: number,
  x2: number,
  y2: number,
  left: number,
  top: number,
  width: number,
  height: number,
): boolean => {
  const dx = x2 - x1;
  const dy = y2 - y1;
  // The part of the line, from 0 to 1, that lies inside every edge so far.
  let from = 0;
  let to = 1;
  const edges = [
    [-dx, x1 - left],
    [dx, left + width - x1],
    [-dy, y1 - top],
    [dy, top + height - y1],
  ] as const;
  for (const [towards, distance] of edges) {
    if (towards === 0 && distance < 0) return false;
    if (towards < 0) from = Math.max(from, distance / towards);
    if (towards > 0) to = Math.min(to, distance / towards);
  }
  return from <= to;
};
