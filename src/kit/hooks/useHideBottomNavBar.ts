import { useEffect } from 'react';
import { hideNavigationBar } from '../../platform/navigationBar';

/** Hides the phone's own bar at the bottom. The game starts without it; a dialog may bring it back. */
export const useHideBottomNavBar = (): void => {
  useEffect(hideNavigationBar, []);
};
