import { NavigationBar } from 'expo-navigation-bar';

/** Android's own bar at the bottom. Elsewhere there is none. */
export const hideNavigationBar = (): void => NavigationBar.setHidden(true);
