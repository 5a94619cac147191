import type { Box, FireplaceSettings } from './Fireplace';
import type { StickSettings } from './ThreadedStick';
import type { Pose } from './threadFoods';

/** What one grill does differently from another. Times are in ms. */
export interface GrillSettings extends FireplaceSettings, StickSettings {
  /** Where each of them lies over the fire. */
  onGrate: readonly Pose[];
  /** A stick whose middle is let go in here stays on the grate. */
  grate: Box;
  /** How long a stick that is done shows itself, and how long it then rests. */
  showcase: number;
  rest: number;
  /** Where all of them come together at the end. */
  finale: (sticks: number) => readonly Pose[];
  finaleDuration: number;
}
