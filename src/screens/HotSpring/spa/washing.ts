import { HotSpringApplyEffectType as Type } from '../../../api/enums';
import type { HapticType } from '../../../platform/contract';

/** How a thing is rubbed. Lengths are parts of the streamer's side, from their upper left corner. */
export interface Washing {
  /** Where it works, and how near it has to be. */
  x: number;
  y: number;
  reach: number;
  /** From so far away the face is what it was before. */
  far: number;
  /** In the hand, in degrees. */
  tilt: number;
  /** It has a side that does the work. */
  turnsToFace: boolean;
  haptic: HapticType;
  sound: string;
}

const hair = { x: 0.45, y: 0.45, reach: 0.275, far: 0.7 };

export const WASHINGS: { [Kind in Type]?: Washing } = {
  [Type.Mask]: {
    x: 0.45,
    y: 0.51,
    reach: 0.094,
    far: 0,
    tilt: 0,
    turnsToFace: false,
    haptic: 'impactHeavy',
    sound: 'doing_mask_pack.mp3',
  },
  [Type.ToothBrush]: {
    x: 0.46,
    y: 0.6,
    reach: 0.15,
    far: 0.3,
    tilt: 25,
    turnsToFace: true,
    haptic: 'impactLight',
    sound: 'tooth_v2.mp3',
  },
  [Type.Soap]: {
    ...hair,
    tilt: 0,
    turnsToFace: false,
    haptic: 'impactLight',
    sound: 'soap_volume.mp3',
  },
  [Type.HairComb]: {
    ...hair,
    tilt: -30,
    turnsToFace: true,
    haptic: 'longPress',
    sound: 'comb.mp3',
  },
};
