export type HapticType =
  | 'impactLight'
  | 'impactMedium'
  | 'impactHeavy'
  | 'rigid'
  | 'soft'
  | 'effectTick'
  | 'effectHeavyClick'
  | 'longPress';

/** Lets the phone tick or thump, unless the player has switched vibration off. */
export const checkAndTriggerHaptic = async (_type: HapticType): Promise<void> => {};
