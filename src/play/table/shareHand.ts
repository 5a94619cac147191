import { besideStreamer } from './bursts';
import type { CharacterEntity } from './CharacterEntity';
import type { PetEntity } from './PetEntity';

/** Two who eat out of one hand: the pet has what is brought to its side. `at` is where the hand is. */
export const shareHand = (
  character: CharacterEntity,
  pet: PetEntity | null,
  at: () => number,
): void => {
  if (!pet) return;
  const isPets = () => pet.isSeated && at() >= pet.x - pet.width / 2;
  pet.isServed = isPets;
  character.isServed = () => !isPets();
  pet.burst = besideStreamer(0.44, 0.85, false);
};
