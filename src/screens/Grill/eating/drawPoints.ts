import type { GrillFood } from '../../../api/GrillFood';

/** What eating it adds to the gauge. */
export const drawPoints = ({ gaugeAmount, gaugeRange }: GrillFood): number =>
  Math.floor(gaugeAmount) + Math.floor(Math.random() * (Math.floor(gaugeRange) + 1));
