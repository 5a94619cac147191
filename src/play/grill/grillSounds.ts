import { ASSET_HOST } from '../../platform/settings';

/** Once, as it is lit. */
export const FLARES_UP = 'fire_appear.mp3';

/** The short sounds of a fire, and how many of each may overlap. */
export const GRILL_SOUNDS = {
  grate: ['covering_grill.mp3', 1],
  plate: ['cutting_board_enter.mp3', 1],
  pick: ['pick_skewer.mp3', 2],
  putBack: ['back_to_plate.mp3', 1],
  /** Of a tap, and of whatever is laid on the hot iron. */
  hiss: ['short_sizzle.mp3', 3],
  flip: ['grill_flip_whoosh.mp3', 2],
  done: [`${ASSET_HOST}/camping/soundTests/grilled_done.mp3`, 4],
  puff: ['combo_new_sound.mp3', 1],
} as const;

export type GrillSound = keyof typeof GRILL_SOUNDS;
