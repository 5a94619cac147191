import type { StyleProp, ViewStyle } from 'react-native';
import type { ShopItemInfo } from '../../api/ShopAPI';
import { DiscountBadge } from '../../play/money/DiscountBadge';

interface IndicatorProps {
  itemInfo: Pick<ShopItemInfo, 'price' | 'fakePrice' | 'owned'>;
  /** The box whose sizes it follows. */
  imageStyle: { width: number; height: number };
  /** In place of the upper right corner. Lengths of 1 are the box's shorter side. */
  corner?: (unit: number) => StyleProp<ViewStyle>;
}

const upperRight = (unit: number) => ({ top: 0.1 * unit, right: -0.12 * unit });

/** How much less an item costs than before. */
export const PurchaseModalPriceDiscountIndicator = ({
  itemInfo: { price, fakePrice, owned },
  imageStyle: { width, height },
  corner = upperRight,
}: IndicatorProps) => {
  if (fakePrice <= 0 || owned) return null;
  const unit = Math.min(width, height);
  return (
    <DiscountBadge
      percent={Math.round(((fakePrice - price) / fakePrice) * 100)}
      size={0.32 * unit}
      digits={0.17 * unit}
      sign={0.09 * unit}
      style={corner(unit)}
    />
  );
};
