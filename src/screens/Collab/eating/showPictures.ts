import type { CollabInfo } from '../../../api/CollabAPI';
import { ImageAssets } from '../../../kit/ImageAssets';
import { candiedPictures } from '../../../play/skewer/skewerPictures';

/** The guest at their own desk, with their skewers. */
export const showPictures = ({
  selectedCostumePreset: guest,
  glacettePresetFruits,
  selectedTheme,
}: CollabInfo) => [
  guest.background.imagePath,
  guest.desk.imagePath,
  guest.character.normalImage,
  selectedTheme?.stick ?? ImageAssets.stick,
  selectedTheme?.stickDeco,
  ...candiedPictures(glacettePresetFruits),
];
