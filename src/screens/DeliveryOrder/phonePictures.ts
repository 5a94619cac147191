import type { DeliveryUiResources } from '../../api/DeliveryAPI';
import { ImageAssets } from '../../kit/ImageAssets';
import { APP_PICTURES } from './appPictures';
import { ridePictures } from './ridePictures';

/** The phone, and the app that starts on it. */
export const phonePictures = () => [
  ImageAssets.phoneBackground,
  ImageAssets.questCloseButton,
  ImageAssets.pobbiEatsLogo,
  ...APP_PICTURES,
];

/** Once the menu is there. */
export const wayPictures = ({ uiResources }: { uiResources?: DeliveryUiResources }) =>
  uiResources ? ridePictures(uiResources) : [];
