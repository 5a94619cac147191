import type { GrillTheme, MatchStick } from '../../../api/GrillInfo';
import { listOf } from '../../../play/table/EdibleFood';

/** What must be there before the grate is laid over the fire. */
export const firePictures = (
  theme: GrillTheme,
  match: MatchStick,
  foods: readonly string[],
): string[] => [
  theme.matchScreenBgImage,
  theme.skewerScreenStickImage,
  match.firePitImage,
  match.grillingIronImage,
  ...listOf(match.fireImages),
  ...foods,
];
