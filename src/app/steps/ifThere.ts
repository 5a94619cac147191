import type { Pictures, Player } from './Step';

/** Not on all days does Home have the buttons of all games. */
export const ifThere =
  (button: keyof Player['homeButtonInfo'], pictures: () => Pictures) =>
  (_: object, { homeButtonInfo }: Player): Pictures =>
    homeButtonInfo[button] ? pictures() : [];
