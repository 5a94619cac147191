import { Type } from 'typebox';
import type { MoneyItem } from '../../src/api/ShopAPI';
import { type Area, get, post } from '../core/area';
import { earnMoney, payGems } from '../core/player';
import { refuse } from '../core/refuse';
import { owns } from '../decor/wardrobe';
import { gemDraws, markPrizeSeen } from './gemDraws';
import { type MoneyPack, moneyPacks } from './moneyPacks';
import { buyDecor, kindOf, petInventory, shelf } from './shelf';

/** Items come back as they were listed. All that counts of them is which one it is. */
const itemInfo = Type.Object(
  { id: Type.Integer(), decorItemType: Type.Integer() },
  { additionalProperties: false },
);

const decorOf = ({ decorItemType }: { decorItemType: number }) =>
  kindOf(decorItemType) ?? refuse(400, 'No such kind of decor');

const moneyItem = (pack: MoneyPack): MoneyItem => ({
  id: pack.id,
  amount: pack.amount,
  price: pack.price,
  fakePrice: pack.fakePrice ?? 0,
  thumbImage: pack.picture,
  badgeImage: pack.badge,
});

export const shop: Area = {
  path: '/shop',
  routes: [
    get(
      '/shopInfoV3',
      { tabId: Type.Integer({ minimum: -1, maximum: 5 }) },
      ({ player, input }) => ({ shopInfoList: shelf(player, input.tabId) }),
    ),

    post('/purchaseShopItemV2', { itemInfo }, ({ player, input, now }) => ({
      statusCode: buyDecor(player, decorOf(input.itemInfo), input.itemInfo.id, now),
    })),

    post('/equipItem', { itemInfo }, ({ player, input }) => {
      const kind = decorOf(input.itemInfo);
      if (!owns(player, kind, input.itemInfo.id)) refuse(403, 'Not yours');
      player.worn[kind] = input.itemInfo.id;
      return {};
    }),

    get('/moneyItems', {}, () => ({ moneyItems: moneyPacks.map(moneyItem) })),

    post('/buyMoneyByGem', { moneyItemId: Type.Integer() }, ({ player, input }) => {
      const pack = moneyPacks.find(({ id }) => id === input.moneyItemId);
      if (!pack) return refuse(404, 'No such pack');
      if (!payGems(player, pack.price)) return { statusCode: 401 };
      earnMoney(player, pack.amount);
      return { statusCode: 201 };
    }),

    get('/gemAdCountInfo', {}, ({ player, now }) => ({ adCountInfo: gemDraws(player, now) })),

    post('/increaseAdView', {}, ({ player }) => {
      markPrizeSeen(player);
      return {};
    }),

    get('/userPetInventory', {}, ({ player }) => ({ userPetInventory: petInventory(player) })),
  ],
};
