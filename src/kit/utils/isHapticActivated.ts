/** The player's vibration switch. Play screens read it once, when play starts. */
export const isHapticActivated = async (): Promise<boolean> => true;
