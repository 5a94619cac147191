import type { UserRedeem } from '../../../api/PromoCodeAPI';
import { ImageAssets } from '../../../kit/ImageAssets';
import { SCREEN_WIDTH } from '../../../kit/layout';
import { cfImage } from '../../../kit/utils/cfImage';

export const CARD_WIDTH = Math.min(0.9 * SCREEN_WIDTH, 600);
export const CARD_HEIGHT = (CARD_WIDTH * 177) / 133;

/** What is in it, as wide as the card shows it. */
export const PICTURE = 0.45 * CARD_WIDTH;

export const cardPictures = ({ redeemItem }: UserRedeem) => [
  ImageAssets.redeemPopUpBg,
  ImageAssets.redeemButtonPink,
  ImageAssets.rewardEffect,
  cfImage(redeemItem.imagePath, { width: PICTURE }),
];
