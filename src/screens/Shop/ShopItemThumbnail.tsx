import { memo } from 'react';
import type { DecorItemType, SHOP_TAB_ID } from '../../api/enums';
import { DecorPicture } from '../../play/reward/DecorPicture';
import { pictureOf } from './tiles';

interface ShopItemThumbnailProps {
  imagePath: string;
  decorItemType: DecorItemType;
  currentTab: SHOP_TAB_ID;
  skipTransform: boolean;
}

/** A change of the player's record redraws every tile, but not its picture. */
export const ShopItemThumbnail = memo(
  ({ currentTab, skipTransform, ...item }: ShopItemThumbnailProps) => {
    const { width, height, ...style } = pictureOf(currentTab, item.decorItemType);
    return (
      <DecorPicture
        item={item}
        width={width}
        height={height}
        skipTransform={skipTransform}
        style={style}
      />
    );
  },
);
