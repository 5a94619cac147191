import type { CostumePreset } from '../../../api/CollabAPI';
import { PetMotionType } from '../../../api/enums';
import { ImageAssets } from '../../../kit/ImageAssets';

/** What all cards have in common, and the player who watches them. */
export const CARD_PICTURES = [
  ImageAssets.collabResultMatchingFrame,
  ImageAssets.collabSubscriberIcon,
  ImageAssets.collabBigLiveFrame,
  ImageAssets.shineFace,
  ImageAssets.lovelyFace,
];

export const petOf = ({ costumePresetPets }: CostumePreset) =>
  costumePresetPets[0]?.pet.petMotions.find(({ type }) => type === PetMotionType.Default);

/** With what the guest comes out of their card. */
export const revealPictures = (guest: CostumePreset) => [
  ImageAssets.rewardEffect,
  guest.desk.imagePath,
  guest.deskItem.imagePath,
  petOf(guest)?.motionImage,
];
