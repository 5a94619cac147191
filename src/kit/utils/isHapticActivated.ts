import { Store } from '../../platform/store';

/** The player's vibration switch. Play screens read it once, when play starts. */
export const isHapticActivated = async (): Promise<boolean> => {
  const setting = await Store.get('vibeSetting');
  return !setting || setting === 'on';
};
