import type { ShopItemInfo } from '../../api/ShopAPI';
import type { PlainKey } from '../../i18n/Translator';
import { ImageAssets } from '../../kit/ImageAssets';
import { ThemeColors } from '../../kit/ThemeColors';
import type { PictureSource } from '../../platform/contract';

interface Currency {
  balance: 'userCoinAmount' | 'userGemAmount';
  icon: PictureSource;
  color: string;
  button: PictureSource;
  strikeLine: PictureSource;
  spinner: string;
  shortTitle: PlainKey;
  shortMessage: PlainKey;
  /** What a purchase is reported as. */
  event: string;
}

const GEMS: Currency = {
  balance: 'userGemAmount',
  icon: ImageAssets.gemNormal,
  color: ThemeColors.gemBlue,
  button: ImageAssets.purchaseModalButtonGem,
  strikeLine: ImageAssets.purchaseModalPriceLineGem,
  spinner: ThemeColors.gemBlue,
  shortTitle: 'GemShortMessage',
  shortMessage: 'InAppPurchaseGemNavigationMessage',
  event: 'Spend_gems',
};

const MONEY: Currency = {
  balance: 'userCoinAmount',
  icon: ImageAssets.money,
  color: ThemeColors.moneyGreen,
  button: ImageAssets.purchaseModalButtonMoney,
  strikeLine: ImageAssets.purchaseModalPriceLineMoney,
  spinner: ThemeColors.pinkRed,
  shortTitle: 'NotEnoughMoneyMessage',
  shortMessage: 'InAppPurchaseNavigationMessage',
  event: 'SPEND_CREDITS',
};

/** All that depends on what an item is paid with. */
export const currencyOf = ({ isGemItem }: ShopItemInfo) => (isGemItem ? GEMS : MONEY);
