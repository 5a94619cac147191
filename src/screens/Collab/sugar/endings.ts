/** What happens once the player's fruits are coated. */
export enum Ending {
  None,
  Coated,
  /** The player's skewer makes room … */
  Lifted,
  /** … for the guest's, */
  GuestIn,
  /** which coats itself. */
  GuestCoating,
  /** Both leave the kitchen behind: first the guest's turns up, */
  GuestTurning,
  /** then the player's comes beside it. */
  Together,
  Complete,
}

/** From one of the guest's fruits to the next, in ms. */
export const COAT = 150;
export const DROP = 1000;
export const TURN = 2000;

export const endingTimes = (numOfGuestFruits: number) => ({
  [Ending.Coated]: 100,
  [Ending.Lifted]: 600,
  [Ending.GuestIn]: DROP,
  [Ending.GuestCoating]: COAT * (numOfGuestFruits + 1),
  [Ending.GuestTurning]: TURN / 2,
  [Ending.Together]: TURN / 2,
});
