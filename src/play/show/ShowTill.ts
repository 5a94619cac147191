/** What a view of a live show needs to pay the player what a viewer gives. */
export interface ShowTill {
  pay: (amount: number) => void;
  /** The phone feels it, too. */
  thump: () => void;
}
