import { BaseAPI } from './BaseAPI';
import type { DecorItemType, SHOP_TAB_ID } from './enums';
import type { AdCountInfo, Translation } from './records';

export interface ShopItemInfo {
  id: number;
  name: string;
  translations: Translation[];
  imagePath: string;
  /** In gems for a gem item, else in money. */
  price: number;
  /** The price before a discount; 0 when there is none. */
  fakePrice: number;
  isGemItem?: boolean;
  owned: boolean;
  isNew: boolean;
  newId?: number;
  badgeImagePath: string;
  decorItemType: DecorItemType;
  /** Pets only: the name that the player gave. */
  nickname?: string;
  /** Pets only: the day of the adoption. */
  createdAt?: string;
}

/** Money for gems. */
export interface MoneyItem {
  id: number;
  amount: number;
  /** In gems. */
  price: number;
  /** The price before a discount; 0 when there is none. */
  fakePrice: number;
  thumbImage: string;
  /** Shown in place of the discount. */
  badgeImage?: string;
}

/** A pet whose adoption certificate is open. */
export interface AdoptionInfo extends ShopItemInfo {
  /** The pet has been adopted before and only gets another name. */
  isEditMode: boolean;
}

/** An item as it was listed, with the tab in which it was pressed. */
export type TabItem = ShopItemInfo & { tabId: SHOP_TAB_ID };

interface Sale {
  /** 200: decor was bought; 201: money was; anything else is a refusal. */
  statusCode: number;
}

class ShopAPIHandler extends BaseAPI {
  constructor() {
    super('/shop');
  }

  getShopInfo(params: { tabId: SHOP_TAB_ID }) {
    return this.get<{ shopInfoList: ShopItemInfo[] }>({ endPoint: '/shopInfoV3', params });
  }

  purchaseShopItemV2(body: { itemInfo: TabItem }) {
    return this.post<Sale>({ endPoint: '/purchaseShopItemV2', body });
  }

  equipItem(body: { itemInfo: Partial<TabItem> }) {
    return this.post({ endPoint: '/equipItem', body });
  }

  getMoneyItems() {
    return this.get<{ moneyItems: MoneyItem[] }>({ endPoint: '/moneyItems' });
  }

  buyMoneyByGem(body: { moneyItemId: number }) {
    return this.post<Sale>({ endPoint: '/buyMoneyByGem', body });
  }

  /** How often the free gem draw was used today. */
  getGemAdCountInfo(params: { offsetHour: number }) {
    return this.get<{ adCountInfo: AdCountInfo }>({ endPoint: '/gemAdCountInfo', params });
  }

  increaseAdView(body: { offsetHour: number }) {
    return this.post({ endPoint: '/increaseAdView', body });
  }

  /** The player's pets, as the shop shows them. */
  getUserPetInventory(params: object = {}) {
    return this.get<{ userPetInventory: ShopItemInfo[] }>({
      endPoint: '/userPetInventory',
      params,
    });
  }
}

export const ShopAPI = new ShopAPIHandler();
