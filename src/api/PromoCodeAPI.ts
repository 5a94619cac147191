/*
 * Sends promo codes to the server and claims the items that wait for the player. A code is
 * answered with its rewards at once, while waiting items are listed first and then claimed one by
 * one by `id`. The handler adds no state of its own.
 */
import { codePushVersion } from '../platform/settings';
import { BaseAPI } from './BaseAPI';
import type { PromoRewardType } from './enums';
import type { Translation } from './records';

export interface PromoReward {
  id: number;
  itemType: PromoRewardType;
  amount: number;
  itemName: string;
  rewardImage: string;
  rewardBackgroundImage: string;
}

/** The granted decor item. Its picture and its translations are named after its kind. */
export interface RedeemedItem {
  name: string;
  normalImage?: string;
  thumbImage?: string;
  imagePath?: string;
  characterTranslations?: Translation[];
  backgroundTranslations?: Translation[];
  deskTranslations?: Translation[];
  deskItemTranslations?: Translation[];
  petTranslations?: Translation[];
}

export interface UserRedeem {
  id: number;
  redeemItem: {
    /**
     * Kinds are words here but numbers in `PromoReward`: gems are 'Gem' here and 6 there.
     */
    type: 'Money' | 'Gem' | 'Character' | 'Background' | 'Desk' | 'DeskItem' | 'Pet';
    amount: number;
    name: string;
    imagePath: string;
    redeemItemTranslations: Translation[];
  };
}

class PromoCodeApiHandler extends BaseAPI {
  constructor() {
    super('/promoCode');
  }

  /** `statusCode` 400: refused, and `statusMsg` is the key of the text that says why. */
  assignPromoCode(body: { code: string }) {
    // `version` comes after the spread, so it replaces one that `body` might carry.
    return this.post<{ statusCode: number; statusMsg?: string; data?: PromoReward[] }>({
      endPoint: '/assign',
      body: { ...body, version: codePushVersion },
    });
  }

  /**
   * The list comes bare or inside an object that may lack it, so callers must handle both shapes.
   */
  getUserRedeemList() {
    return this.get<{ userRedeemList?: UserRedeem[] } | UserRedeem[]>({ endPoint: '/redeem' });
  }

  /**
   * `id` is the `UserRedeem` entry's; its `redeemItem` has none.
   */
  receiveUserRedeem(body: { id: number }) {
    return this.post<{ rewardItem?: RedeemedItem }>({ endPoint: '/redeem/receive', body });
  }
}

export const PromoCodeAPI = new PromoCodeApiHandler();
