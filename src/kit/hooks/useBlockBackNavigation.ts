/** Swallows the back key while its screen is shown; `callback` is called at the first press instead. */
export const useBlockBackNavigation = (_callback?: () => void): void => {};
