import { ImageAssets } from '../../kit/ImageAssets';

const { shineCatWalk1, shineCatWalk2, shineCatWalk3, shineCatWalk4 } = ImageAssets;
const { smokeEffect1, smokeEffect2, smokeEffect3, smokeEffect4, smokeEffect5, smokeEffect6 } =
  ImageAssets;

/** The shining cat that brings presents. */
export const CAT_WALK = [shineCatWalk1, shineCatWalk2, shineCatWalk3, shineCatWalk4];

/** It vanishes in a puff. */
export const SMOKE = [
  smokeEffect1,
  smokeEffect2,
  smokeEffect3,
  smokeEffect4,
  smokeEffect5,
  smokeEffect6,
];
