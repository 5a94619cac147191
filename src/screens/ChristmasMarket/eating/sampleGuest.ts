import type { GuestCharacterInfo } from '../../../api/ChristmasPackageInfo';
import { GuestCharacterMotionType } from '../../../api/enums';
import { ASSET_HOST } from '../../../platform/settings';

const { Default, Shine, BeforeEating, Chewing, Drinking, AfterEating } = GuestCharacterMotionType;

const LOOKS = [
  [Default, 'rest'],
  [Shine, 'shine'],
  [BeforeEating, 'open'],
  [Chewing, 'chew'],
  [Drinking, 'drink'],
  [AfterEating, 'happy'],
] as const;

/** Father Christmas. Players don't meet him yet. */
export const sampleGuest: GuestCharacterInfo = {
  size: 320,
  width: 640,
  height: 640,
  overlapHeight: 0,
  rightMargin: -90,
  guestCharacterMotions: LOOKS.map(([type, look]) => ({
    id: type + 1,
    type,
    motionImage: `${ASSET_HOST}/content/christmas/guest-${look}.webp`,
  })),
};
