/** How the doors of one floor stand. Heights are shares of the house or of the floor. */
export interface Floor {
  height: number;
  /** How many doors. */
  count: number;
  doorHeight: number;
  /** A door's width beside its height: the same for all of them, or one for each. */
  widths: number | readonly number[];
  /** On both sides of a door, as a share of the house's width. */
  margin: number;
}

const small = { height: 0.11, count: 4, doorHeight: 0.95, widths: 1.08, margin: 0.008 };
const wide = { ...small, count: 3, widths: [1.3, 1.78, 1.3] };

/** Below the roof, from top to bottom. The ground floor is `GROUND`. */
export const FLOORS: readonly Floor[] = [
  { height: 0.1, count: 2, doorHeight: 0.88, widths: 1.3, margin: 0.015 },
  small,
  wide,
  small,
  { ...wide, margin: 0.01 },
  small,
];

export const ROOF = 0.15;

/** Four doors with a gap in their middle, where the house's own door stands. */
export const GROUND = {
  height: 0.2,
  count: 5,
  top: 0.01,
  doorHeight: 0.72,
  width: 0.55,
  margin: 0.002,
  gap: 0.24,
  gate: { height: 0.9, width: 0.576, bottom: 0.13 },
};
