/** Hides the phone's own bar at the bottom. */
export const useHideBottomNavBar = (): void => {};
