import type { ReactNode } from 'react';
import { Deck } from '../table/Deck';
import { type Container, openOn, type Stand } from './Container';
import type { HeldFood } from './HeldFood';

/** Above all that stands on the screen, but below what covers it. */
const LAYER = 900;

interface Props {
  held: HeldFood;
  stands: readonly Stand<unknown>[];
  /** Over whatever is held. */
  children?: ReactNode;
}

const cardsOf = ({ helping }: Container<unknown>) => {
  const { width, height, picture, emptied } = helping;
  return [picture, ...(emptied ? [emptied] : [])].map((one) => ({ picture: one, width, height }));
};

/** Everything that can be taken is there already: the hand is full in the very frame of the touch. */
export const HeldFoodCmp = ({ held, stands, children }: Props) => (
  <Deck entity={held} cards={openOn(stands).flatMap(cardsOf)} layer={LAYER}>
    {children}
  </Deck>
);
