/** Animations run on the display side, apart from the script. */
export const nativeDriver = true;
