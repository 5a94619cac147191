import type { Auth } from '../../contexts/AuthContext';
import { ImageAssets } from '../../kit/ImageAssets';
import { BURNING } from './Cake';

/** The streamer before the cake, on days that have one. */
export const cakePictures = (
  _: object,
  { userInfo, eventAttendanceInfo }: Pick<Auth, 'userInfo' | 'eventAttendanceInfo'>,
) =>
  eventAttendanceInfo?.activateTodayReward
    ? [
        ImageAssets.attendanceBg,
        userInfo.userCharacter.character.normalImage,
        ImageAssets.lovelyFace,
        ...BURNING,
      ]
    : [];
