/** What one kitchen's stick has different from another's. */
export interface ThreadingSettings {
  /** Middle and size. */
  stick: { x: number; y: number; width: number; height: number };
  /** How far below the tip a fruit's lower edge must come before it is on the stick. */
  entryDepth: number;
  /** Side of the square above the stick, where a fruit turns upright. */
  turningSide: number;
  /** What the fruits' own sizes are multiplied with. */
  fruitScale: number;
  /** Where the finished skewer goes: it moves left and up, and leans to the right. */
  finish: { left: number; up: number; degrees: number; duration: number };
  /** How long it is celebrated there, in ms. */
  celebration: number;
}
