import type { Point, Size } from '../../platform/contract';
import type { Pose, StickMeasures } from './threadFoods';

/** `x` and `y` are its middle, unless something else is said. */
export interface Box extends Point, Size {}

/** What one grill does differently from another. Times are in ms. */
export interface GrillSettings {
  stick: StickMeasures;
  /** Beside its height. */
  stickRatio: number;
  /** The grate, by its middle, and from where it comes. */
  iron: Box & { from: Point };
  /** What the sticks wait on, by its middle, and how far below its place it starts. */
  plate: Box;
  plateEntrance: number;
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
  /** How many drops and crumbs fly at once. */
  bits: number;
}
