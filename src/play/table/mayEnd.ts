/** What goes on at a table. */
export interface TableState {
  /** How many foods aren't eaten up. */
  foodsLeft: number;
  isHolding: boolean;
  isEating: boolean;
  /** Something still flies about for joy. */
  isCheering: boolean;
}

/** Whether a show may end: when nothing is left, in a hand, in the mouth or in the air. */
export const mayEnd = ({ foodsLeft, isHolding, isEating, isCheering }: TableState): boolean =>
  foodsLeft === 0 && !isHolding && !isEating && !isCheering;
