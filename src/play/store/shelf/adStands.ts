import type { RewardPlace } from '../../../ads/places';
import { ASSET_HOST } from '../../../platform/settings';

const STORE = `${ASSET_HOST}/glacette/convenienceStore`;

/** A stand that an ad opens. Lengths are parts of the stand's height, from its upper left corner. */
export interface AdStandLook {
  /** The picture that opens, in place of the stand's own. */
  device?: {
    closed: string;
    open: string;
    left: number;
    top: number;
    width: number;
    height: number;
  };
  /** It invites to watch an ad. */
  icon: { picture: string; left: number; top: number; size: number };
  sound: string;
  /** From the sound to the opening, in ms. */
  delay: number;
  /** What the food's size is measured by. */
  unit: number;
  /** How the placement's lower edge lies above the stand's. */
  floor: number;
  ad: RewardPlace;
}

export const MICROWAVE: AdStandLook = {
  device: {
    closed: `${STORE}/micro_close.png`,
    open: `${STORE}/micro_open.png`,
    left: -0.38,
    top: -0.5,
    width: 1.6,
    height: (1.6 * 543) / 934,
  },
  icon: { picture: `${STORE}/watch_ad.png`, left: 0.24, top: -0.22, size: 0.36 },
  sound: `${STORE}/microwave.mp3`,
  delay: 1000,
  unit: 2,
  floor: 0.62,
  ad: 'microwave',
};

export const BEAR_FREEZER: AdStandLook = {
  icon: { picture: `${STORE}/icecream/ice_icon.gif`, left: 0.05, top: 0.3, size: 0.22 },
  sound: `${STORE}/icecream/bell_sound.mp3`,
  delay: 0,
  unit: 1.2,
  floor: 0,
  ad: 'bearFreezer',
};
