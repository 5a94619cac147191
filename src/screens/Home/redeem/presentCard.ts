import type { UserRedeem } from '../../../api/PromoCodeAPI';
import { ImageAssets } from '../../../kit/ImageAssets';
import { SCREEN_WIDTH } from '../../../kit/layout';
import { cfImage } from '../../../kit/utils/cfImage';
import { revealPictures } from '../../../play/reward/RewardReveal';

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

const GAINS = { Money: ImageAssets.redeemRewardMoney, Gem: ImageAssets.redeemRewardGem };

/** What it turns out to be. The picture of a thing comes with the server's answer. */
export const gainPictureOf = ({ redeemItem: { type } }: UserRedeem) =>
  type === 'Money' || type === 'Gem' ? GAINS[type] : undefined;

/** All that is seen of a present, in the order in which it is seen. */
export const presentPictures = (present: UserRedeem) => [
  ...cardPictures(present),
  ...revealPictures('present'),
  gainPictureOf(present),
  ...(present.redeemItem.type === 'Gem' ? [ImageAssets.gemIconSmall] : []),
];
