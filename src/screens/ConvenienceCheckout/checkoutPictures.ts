import { ImageAssets } from '../../kit/ImageAssets';
import type { Known } from '../../kit/navigation';
import { cfImage } from '../../kit/utils/cfImage';
import { tillPictures } from '../../play/store/till/tillPictures';

export const checkoutPictures = ({
  uiResources,
  convenienceFoods = [],
}: Known<'ConvenienceCheckout'>) => [
  cfImage(uiResources?.bg[0]),
  ...tillPictures(convenienceFoods),
];

/** The card, and how it is filled up. */
export const payingPictures = () => [
  ImageAssets.card,
  ImageAssets.cardMoney,
  ImageAssets.cardCatHand1,
  ImageAssets.cardCatHand2,
  ImageAssets.cardCatHand3,
];
