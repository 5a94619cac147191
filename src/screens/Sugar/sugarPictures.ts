import { ImageAssets } from '../../kit/ImageAssets';
import type { Known } from '../../kit/navigation';
import { pouringPictures, stovePictures } from '../../play/skewer/skewerPictures';
import { skinOf } from '../../play/skewer/syrup/skinOf';

export const sugarPictures = ({ selectedTheme = null }: Known<'Sugar'>) => [
  selectedTheme?.sugarScreen.background ?? ImageAssets.sugarBackground,
  ...stovePictures(skinOf(selectedTheme)),
];

export const syrupPictures = ({ selectedTheme = null }: Known<'Sugar'>) =>
  pouringPictures(skinOf(selectedTheme));
