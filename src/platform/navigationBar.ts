import { NavigationBar } from 'expo-navigation-bar';
import { Platform } from 'react-native';

/** Android's own bar at the bottom. Elsewhere there is none. */
export const hideNavigationBar = (): void => {
  if (Platform.OS === 'android') NavigationBar.setHidden(true);
};
