import type { LoopStep } from './contract';

/** A step as browsers read it. */
export const keyframeOf = ({
  x = 0,
  y = 0,
  rotation = 0,
  scaleX = 1,
  scaleY = 1,
  opacity,
}: LoopStep) => ({
  transform: `translate(${x}px,${y}px) rotate(${rotation}deg) scale(${scaleX},${scaleY})`,
  ...(opacity !== undefined && { opacity }),
});
