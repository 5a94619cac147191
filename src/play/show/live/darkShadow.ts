/** With it, white letters can be read before any wall. */
export const DARK_SHADOW = {
  textShadowColor: 'rgba(60, 20, 45, 0.95)',
  textShadowOffset: { width: 0, height: 1 },
  textShadowRadius: 4,
};
