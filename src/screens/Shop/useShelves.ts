import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import type { SHOP_TAB_ID } from '../../api/enums';
import { ShopAPI, type ShopItemInfo } from '../../api/ShopAPI';
import { untilAnswered } from '../../platform/untilAnswered';

const isSame = (one: ShopItemInfo, other: ShopItemInfo) =>
  one.id === other.id && one.decorItemType === other.decorItemType;

/** The list of the current tab. Each tab is asked for once, until something in the shop changes. */
export const useShelves = (openingTab: SHOP_TAB_ID) => {
  const [items, setItems] = useState<ShopItemInfo[]>([]);
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const [currentTab, setCurrentTab] = useState(openingTab);
  const [known] = useState(() => new Map<SHOP_TAB_ID, ShopItemInfo[]>());
  const newest = useRef({ number: 0, tab: openingTab });

  /** Only the answer to the newest question is shown. */
  const ask = useCallback(async () => {
    const { tab } = newest.current;
    const number = ++newest.current.number;
    const isNewest = () => number === newest.current.number;
    try {
      const request = async () => (isNewest() ? ShopAPI.getShopInfo({ tabId: tab }) : undefined);
      const list = known.get(tab) ?? (await untilAnswered(request))?.shopInfoList;
      if (!list || !isNewest()) return;
      known.set(tab, list);
      setItems(list);
      setState('shown');
    } catch (error) {
      // A list that was there before stays.
      if (isNewest()) setState((before) => (before === 'shown' ? 'shown' : 'failed'));
      throw error;
    }
  }, [known]);

  const openTab = useCallback(
    (tab: SHOP_TAB_ID) => {
      newest.current.tab = tab;
      setCurrentTab(tab);
      setItems([]);
      setState('loading');
      ask().catch(({ message }: Error) => console.warn(message));
    },
    [ask],
  );

  useEffect(() => openTab(openingTab), [openTab, openingTab]);

  const changes = useMemo(
    () => ({
      /** For changes that the shown list needn't tell. */
      forget: () => known.clear(),
      /** Asks for the shown list anew. */
      refresh: () => {
        known.clear();
        return ask();
      },
      /** The item is the player's, whether the server can tell just now or not. */
      own: (bought: ShopItemInfo) => {
        known.clear();
        setItems((shown) =>
          shown.map((item) => (isSame(item, bought) ? { ...item, owned: true } : item)),
        );
      },
    }),
    [known, ask],
  );

  return {
    currentTab,
    items,
    isLoading: state === 'loading',
    hasFailed: state === 'failed',
    openTab,
    ...changes,
  };
};
