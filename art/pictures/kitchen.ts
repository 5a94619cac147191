import { confetti, confettiMore } from '../interface/confetti.ts';
import { dropZone, lookButton, pointingFinger } from '../interface/kitchen-signs.ts';
import { completeGlow } from '../places/complete-glow.ts';
import { gasFlame } from '../props/gas-flame.ts';
import { kettle } from '../props/kettle.ts';
import { sugarStream, waterStream } from '../props/pouring.ts';
import { sugarBag } from '../props/sugar-bag.ts';
import { content, over, shipped } from './files.ts';

const threading = [
  shipped('stickUpperArea', 320, dropZone, {
    frames: 12,
    pace: () => 70,
    below: over(dropZone, '#ffffff'),
  }),
  content('effects/finger', 200, pointingFinger),
  shipped('defaultThemeBtnActive', 240, () => lookButton(true)),
  shipped('defaultThemeBtnInactive', 240, () => lookButton(false)),
  shipped('confetti', 360, confetti, { frames: 20, pace: () => 80, step: 24 }),
];

const pouring = { frames: 6, pace: () => 50, step: 8 };

const boiling = [
  shipped('sugarPack', 320, () => sugarBag(false)),
  shipped('sugarPackDrop', 320, () => sugarBag(true)),
  shipped('sugarDrop', 60, sugarStream, { ...pouring, below: over(sugarStream, '#f3dfe6') }),
  shipped('kettleActive', 320, () => kettle(true)),
  shipped('kettleInactive', 320, () => kettle(false)),
  shipped('waterDrop', 60, waterStream, { ...pouring, below: over(waterStream, '#dbeef8') }),
  shipped('gasFire', 491, gasFlame, {
    frames: 10,
    pace: () => 70,
    step: 6,
    below: over(gasFlame, '#cfdcf0'),
  }),
  shipped('completeBackground', 1080, () => completeGlow()),
  shipped('confettiMore', 320, confettiMore, { frames: 18, pace: () => 90, step: 24 }),
];

export const kitchen = [...threading, ...boiling];
