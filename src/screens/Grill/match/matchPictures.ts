import type { GrillInfo } from '../../../api/GrillInfo';

/** What must be there before a match can be chosen. */
export const matchPictures = ({ grillTheme, matchBox }: GrillInfo): string[] => [
  grillTheme.matchScreenBgImage,
  matchBox.boxBackImage,
  matchBox.boxFrontImage,
  ...matchBox.matchBoxSticks.map(({ matchStick }) => matchStick.stickImage),
];
