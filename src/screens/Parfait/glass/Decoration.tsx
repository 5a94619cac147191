import type { ParfaitFood } from '../../../api/ParfaitFood';
import { GlassPiece } from './GlassPiece';
import { decorationIn, glassOf } from './geometry';

interface Props {
  food: ParfaitFood;
  /** Of the glass. */
  height: number;
  isFlipped: boolean;
  opacity?: number;
}

/** What crowns a parfait. It goes into its glass. */
export const Decoration = ({ food, height, isFlipped, opacity }: Props) => (
  <GlassPiece
    food={food}
    place={decorationIn(food, glassOf(height), isFlipped)}
    opacity={opacity}
  />
);
