import { useMemo } from 'react';
import type { ConvenienceFood, ConvenienceStands } from '../../../api/ConvenienceAPI';
import { ConvenienceStandType, QuestTaskArea } from '../../../api/enums';
import { useAuth } from '../../../contexts/AuthContext';
import { useGo } from '../../../kit/navigation';
import { playSound } from '../../../kit/utils/playSound';
import { Reports } from '../../../platform/reports';
import { isBig } from '../../../play/store/basket/answerPick';
import { Shopping, type ShopSettings } from '../../../play/store/Shopping';
import { Figure } from '../../../play/store/shelf/Figure';
import { orderStands } from '../../../play/store/shelf/orderStands';

const { COMMON, MOVING, MOVING_AD, OVEN, PROMO } = ConvenienceStandType;

const LIMIT = 3;
const SETTINGS: ShopSettings = {
  basket: { limit: LIMIT, width: 0.29, height: 0.17, radius: 0.04 },
  sway: { lag: 1.3, farthest: 0.3 },
  wallRatio: 1.86,
  area: QuestTaskArea.conceptStore,
  ad: {
    placement: 'christmasMarketStand',
    ad_env_name: 'christmasMarket',
    ad_unit_name: 'christmas_market_stand',
    label_name: 'christmas_market_stand',
  },
};

/** A big food fills the sleigh. */
const countOf = (foods: readonly ConvenienceFood[]) => (foods.some(isBig) ? LIMIT : foods.length);

const knock = () => {
  playSound('touch_coffin.mp3');
  Reports.attribution('Promocode_enter', { action: 'christmas' });
};

/** A winter street with its huts. */
export const Market = ({ convenienceStands, uiResources }: ConvenienceStands) => {
  const hasPet = useAuth().userInfo.userPet !== null;
  const go = useGo();
  const [stands, figures] = useMemo(
    () =>
      [
        [COMMON, OVEN, PROMO],
        [MOVING, MOVING_AD],
      ].map((kinds) => orderStands(convenienceStands, { kinds, hasPet })),
    [convenienceStands, hasPet],
  );
  return (
    <Shopping
      settings={SETTINGS}
      uiResources={uiResources}
      walls={uiResources.bg}
      stands={stands ?? []}
      figures={figures?.map((stand) => <Figure key={stand.id} stand={stand} />)}
      countOf={countOf}
      onPressCodeMachine={knock}
      onNext={(foods) => go.replace('ChristmasPackage', { convenienceFoods: foods, uiResources })}
    />
  );
};
