/** A browser has no display side of its own: asking for it only fills the console. */
export const nativeDriver = false;
