import type { HapticType } from '../../platform/contract';
import { Device } from '../../platform/device';
import { isHapticActivated } from './isHapticActivated';

/** Lets the phone tick or thump, unless the player has switched vibration off. */
export const checkAndTriggerHaptic = async (type: HapticType): Promise<void> => {
  if (await isHapticActivated()) Device.vibrate(type);
};
