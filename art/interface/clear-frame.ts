// Frames round something that the game shows behind them.
import {
  all,
  blur,
  box,
  deep,
  fade,
  flat,
  heart,
  light,
  type Mark,
  type Path,
  type Picture,
  star,
  wire,
} from '../draw/index.ts';

/** A sheet with a hole, which stays clear. */
export const pierced = (outer: Path, hole: Path, paint: string): Mark =>
  `<path fill-rule="evenodd" d="${outer}${hole}" fill="${paint}"/>`;

/** `clear` is the share of the width that the hole has; the edge is as wide on all sides. */
export const clearFrame = (
  width: number,
  height: number,
  clear: number,
  color: string,
  extras: Mark = '',
): Picture => {
  const edge = (width * (1 - clear)) / 2;
  const unit = width / 100;
  const outer = box(unit * 0.5, unit * 0.5, width - unit, height - unit, 7 * unit);
  const hole = box(edge, edge, width - 2 * edge, height - 2 * edge, Math.max(2, 5.4 * unit));
  return {
    width,
    height,
    marks: all(
      blur(unit, wire(outer, '#8a3a52', 2 * unit, 0.25)),
      pierced(outer, hole, fade([light(color, 0.35), color])),
      wire(outer, deep(color, 0.6), unit),
      wire(hole, deep(color, 0.6), 0.8 * unit),
      flat(
        heart(width - 4 * unit, 4 * unit, 3 * unit) + star(4 * unit, height - 4 * unit, 3.4 * unit),
        '#ffffff',
        deep(color, 0.5),
        0.7 * unit,
      ),
      extras,
    ),
  };
};
