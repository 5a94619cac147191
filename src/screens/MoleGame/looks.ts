import type { ArcadeResultLook } from '../../play/arcade/ArcadeResult';

/** Of the game's bars and frames. */
export const VIOLET = '#876bed';

export const RESULT_LOOK: ArcadeResultLook = {
  plain: ['#FFFFFF', '#7755C3'],
  bonus: ['#FFB031', '#2B0E57'],
  textColor: '#FFFFFF',
  skipDelayMs: 1200,
  mukbangName: 'mole_game',
};
