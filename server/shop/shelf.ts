import { SHOP_TAB_ID } from '../../src/api/enums';
import type { ShopTabNewInfo } from '../../src/api/records';
import type { ShopItemInfo } from '../../src/api/ShopAPI';
import { type DecorKind, memory, type Player, payGems, payMoney } from '../core/player';
import { translations } from '../core/words';
import { type Decor, decor } from '../decor/decor';
import { findDecor, giveDecor, owns, petsOf } from '../decor/wardrobe';

/** In the order of the client's DecorItemType. */
const KINDS: DecorKind[] = ['character', 'background', 'desk', 'deskItem', 'pet'];

export const kindOf = (decorItemType: number) => KINDS[decorItemType];

/** Tabs that show every kind of thing; the others have one kind each, numbered from 1. */
const { gem: GEM, trending: TRENDING } = SHOP_TAB_ID;

interface Offer {
  kind: DecorKind;
  thing: Decor;
}

const offersOf = (kind: DecorKind): Offer[] => decor[kind].map((thing) => ({ kind, thing }));

/** One thing of each kind after the other, so that the first shelf shows them all. */
const mixed = (): Offer[] => {
  const shelves = KINDS.map(offersOf);
  const longest = Math.max(...shelves.map((offers) => offers.length));
  return Array.from({ length: longest }, (_, i) =>
    shelves.flatMap((offers) => offers.slice(i, i + 1)),
  ).flat();
};

const listOf = (tabId: number): Offer[] => {
  if (tabId === GEM) return mixed().filter(({ thing }) => thing.gemItem);
  if (tabId === TRENDING) return mixed().filter(({ thing }) => thing.tag || thing.fakePrice);
  const kind = KINDS[tabId - 1];
  return kind ? offersOf(kind) : [];
};

/** The adoption certificate expects the time of Seoul. */
const seoulTime = (time: number) => new Date(time + 9 * 3_600_000).toISOString().slice(0, 19);

const petFields = (player: Player, id: number) => {
  const { nicknames, adopted } = petsOf(player);
  return { nickname: nicknames[id], createdAt: seoulTime(adopted[id] ?? player.since) };
};

const itemRecord = (player: Player, { kind, thing }: Offer): ShopItemInfo => {
  const { id, name, price, tag } = thing;
  const owned = owns(player, kind, id);
  return {
    id,
    name: name.en,
    translations: translations(name, 'name'),
    imagePath: thing.thumbnail ?? thing.imagePath,
    price,
    fakePrice: thing.fakePrice ?? 0,
    isGemItem: thing.gemItem ?? false,
    owned,
    isNew: tag === 'new' && !owned,
    badgeImagePath: tag ? `/content/shop/${tag}.webp` : '',
    decorItemType: KINDS.indexOf(kind),
    ...(kind === 'pet' && owned && petFields(player, id)),
  };
};

const shopOf = memory('shop', () => ({
  seenNews: [] as string[],
  /** Kinds of which a present has come since their tab was last opened. */
  presents: [] as DecorKind[],
}));

/** For what isn't bought: its tab says that something new is there. False when the player had it already. */
export const givePresent = (player: Player, kind: DecorKind, id: number, now: number): boolean => {
  const isNew = giveDecor(player, kind, id, now);
  if (isNew) shopOf(player).presents.push(kind);
  return isNew;
};

/** The new things of a list that the player has neither seen nor got. */
const newsOf = (player: Player, offers: Offer[]): string[] =>
  offers
    .filter(({ kind, thing }) => thing.tag === 'new' && !owns(player, kind, thing.id))
    .map(({ kind, thing }) => `${kind} ${thing.id}`)
    .filter((name) => !shopOf(player).seenNews.includes(name));

/** What is to be had, and what the player has: presents can't be bought, but they can be put on. */
export const shelf = (player: Player, tabId: number): ShopItemInfo[] => {
  const offers = listOf(tabId).filter(
    ({ kind, thing }) => !thing.reward || owns(player, kind, thing.id),
  );
  const shop = shopOf(player);
  shop.seenNews.push(...newsOf(player, offers));
  shop.presents = shop.presents.filter((kind) => kind !== KINDS[tabId - 1]);
  return offers.map((offer) => itemRecord(player, offer));
};

export const petInventory = (player: Player): ShopItemInfo[] =>
  offersOf('pet')
    .filter(({ thing }) => owns(player, 'pet', thing.id))
    .map((offer) => itemRecord(player, offer));

/** Tabs with something new that the player hasn't looked at. */
export const newTabs = (player: Player): ShopTabNewInfo => {
  const { presents } = shopOf(player);
  const isNew = (tabId: number) =>
    newsOf(player, listOf(tabId)).length > 0 || presents.some((kind) => kind === KINDS[tabId - 1]);
  return {
    gem: isNew(GEM),
    trending: isNew(TRENDING),
    character: isNew(1),
    background: isNew(2),
    desk: isNew(3),
    deskItem: isNew(4),
    pet: isNew(5),
  };
};

/** Answers the statusCode of the purchase. Only the server's own prices count. What was bought is put on. */
export const buyDecor = (player: Player, kind: DecorKind, id: number, now: number): number => {
  const thing = findDecor(kind, id);
  if (!thing || thing.reward) return 403;
  if (owns(player, kind, id)) return 402;
  const isPaid = thing.gemItem ? payGems(player, thing.price) : payMoney(player, thing.price);
  if (!isPaid) return 401;
  giveDecor(player, kind, id, now);
  player.worn[kind] = id;
  return 200;
};
