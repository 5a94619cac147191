import { hide, preventAutoHideAsync } from 'expo-splash-screen';
import type * as Contract from './contract';

// Else it would go with the first drawing, which is still empty.
preventAutoHideAsync().catch(console.warn);

/** The phone's own start picture. What comes after it needn't wait: most of it was installed with the game. */
export const Splash: Contract.Splash = { isUp: () => false, hide };
