import type { AnimStyle } from '../../kit/animate';
import { Deck } from './Deck';
import type { GuestEntity } from './GuestEntity';

interface Props {
  guest: GuestEntity;
  /** How the guest comes in. */
  animStyle?: AnimStyle;
}

/** Behind the streamer, who covers part of the guest. */
export const GuestCmp = ({ guest, animStyle }: Props) => {
  const { width, height } = guest;
  return (
    <Deck
      entity={guest}
      cards={guest.pictures.map((picture) => ({ picture, width, height }))}
      layer={0}
      animStyle={animStyle}
    />
  );
};
