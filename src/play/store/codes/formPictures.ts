import { SCREEN_HEIGHT } from '../../../kit/layout';
import { cfImage } from '../../../kit/utils/cfImage';
import type { SecretCodeStandMetadata } from './machineLook';

const HEIGHT = 0.5 * SCREEN_HEIGHT;

/** The form that takes a code. */
export const FORM = { width: (HEIGHT * 100) / 127, height: HEIGHT };
export const FIELD = { width: (0.05 * SCREEN_HEIGHT * 411) / 104, height: 0.05 * SCREEN_HEIGHT };
export const BUTTON = { width: (0.1 * HEIGHT * 329) / 131, height: 0.1 * HEIGHT };

/** Under the addresses at which it is drawn. */
export const formPictures = ({ modal }: SecretCodeStandMetadata) => [
  cfImage(modal.bgUrl, FORM),
  cfImage(modal.inputUrl, FIELD),
  cfImage(modal.buttonUrl, BUTTON),
  cfImage(modal.closeUrl),
  modal.hintBubble?.url && cfImage(modal.hintBubble.url),
];
