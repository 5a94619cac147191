import { useCallback, useMemo, useState } from 'react';
import type { ConvenienceStands } from '../../api/ConvenienceAPI';
import { ConvenienceStandType, QuestTaskArea } from '../../api/enums';
import { useAuth } from '../../contexts/AuthContext';
import { useGo } from '../../kit/navigation';
import { STORE_CART } from '../../play/store/cart/slots';
import { readMachine } from '../../play/store/codes/machineLook';
import { SecretCodeOverlay } from '../../play/store/codes/SecretCodeOverlay';
import { Shopping, type ShopSettings } from '../../play/store/Shopping';
import { orderStands } from '../../play/store/shelf/orderStands';
import { KINDS } from './useStoreVisit';

const SETTINGS: ShopSettings = {
  cart: STORE_CART,
  sway: { lag: 1, farthest: 0.15 },
  wallRatio: 310 / 161,
  area: QuestTaskArea.convenienceStore,
  ad: 'storeStand',
};

const { PROMO } = ConvenienceStandType;

interface Props {
  info: ConvenienceStands;
  wantsMachine: boolean;
}

/** The store's shelves, and its code machine. */
export const Store = ({ info, wantsMachine }: Props) => {
  const { uiResources } = info;
  const hasPet = useAuth().userInfo.userPet !== null;
  const go = useGo();
  const [isCodeOpen, setIsCodeOpen] = useState(false);

  const stands = useMemo(
    () =>
      orderStands(info.convenienceStands, {
        kinds: KINDS,
        hasPet,
        first: wantsMachine ? PROMO : undefined,
      }),
    [info, hasPet, wantsMachine],
  );
  const machine = useMemo(() => {
    const stand = stands.find(({ type }) => type === PROMO);
    return readMachine(stand?.metadata);
  }, [stands]);

  return (
    <>
      <Shopping
        settings={SETTINGS}
        uiResources={uiResources}
        walls={uiResources.bg.slice(0, 1)}
        stands={stands}
        countOf={({ length }) => length}
        showsTotal
        onPressCodeMachine={useCallback(() => setIsCodeOpen(true), [])}
        onNext={(foods) =>
          go.replace('ConvenienceCheckout', { convenienceFoods: foods, uiResources })
        }
      />
      {machine && isCodeOpen && (
        <SecretCodeOverlay look={machine} onClose={() => setIsCodeOpen(false)} />
      )}
    </>
  );
};
