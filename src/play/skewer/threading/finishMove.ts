import { GameObject } from '../../../engine/GameObject';
import type { FruitMover } from './FruitMover';

/**
 * How far a fruit moves when the skewer is finished: it stays on the leaning stick and slides up
 * along it, until the uppermost fruit sits on the tip.
 */
export const finishMove = ({ stick, distanceFromStickCenter }: FruitMover) => {
  const { left, up, degrees } = stick.settings.finish;
  const lean = GameObject.convertToRadian(degrees);
  const slide = stick.moveUpDistance;
  return {
    x: -left + (distanceFromStickCenter + slide) * Math.sin(lean),
    y: -up + distanceFromStickCenter * (1 - Math.cos(lean)) - slide * Math.cos(lean),
  };
};
