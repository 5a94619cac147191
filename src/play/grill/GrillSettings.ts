import type { Box, FireplaceSettings } from './Fireplace';
import type { Pose, StickMeasures } from './threadFoods';

/** What one grill does differently from another. Times are in ms. */
export interface GrillSettings extends FireplaceSettings {
  stick: StickMeasures;
  /** Beside its height. */
  stickRatio: number;
  /** Where sticks wait, and where each of them lies over the fire. */
  onPlate: readonly Pose[];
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
