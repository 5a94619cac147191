import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ConvenienceFood, ConvenienceStands } from '../../../api/ConvenienceAPI';
import { ConvenienceStandType, QuestTaskArea } from '../../../api/enums';
import { useAuth } from '../../../contexts/AuthContext';
import { useSoundsAhead } from '../../../kit/hooks/useSoundsAhead';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import { useGo } from '../../../kit/navigation';
import { playSound } from '../../../kit/utils/playSound';
import { FairyLights } from '../../../kit/widgets/FairyLights';
import { Reports } from '../../../platform/reports';
import { isBig } from '../../../play/store/cart/answerPick';
import type { CartSettings } from '../../../play/store/cart/slots';
import { Shopping, type ShopSettings } from '../../../play/store/Shopping';
import { MovingStand } from '../../../play/store/shelf/MovingStand';
import { orderStands } from '../../../play/store/shelf/orderStands';
import { standPlaces } from '../../../play/store/shelf/standPlaces';
import { hutBulbs } from '../bulbs';

const { COMMON, MOVING, MOVING_AD, OVEN, PROMO } = ConvenienceStandType;

const LIMIT = 3;
export const SLEIGH: CartSettings = {
  limit: LIMIT,
  width: 0.29,
  height: 0.17,
  radius: 0.035,
  lift: 0.03,
  pile: 0.045,
};
const SETTINGS: ShopSettings = {
  cart: SLEIGH,
  sway: { lag: 1.3, farthest: 0.3 },
  wallRatio: 1.86,
  area: QuestTaskArea.conceptStore,
  ad: 'marketStand',
};

/** A big food fills the sleigh. */
const countOf = (foods: readonly ConvenienceFood[]) => (foods.some(isBig) ? LIMIT : foods.length);

const KNOCK = 'touch_coffin.mp3';

const knock = () => {
  playSound(KNOCK);
  Reports.attribution('Promocode_enter', { action: 'christmas' });
};

/** A winter street with its huts. */
export const Market = ({ convenienceStands, uiResources }: ConvenienceStands) => {
  const hasPet = useAuth().userInfo.userPet !== null;
  const go = useGo();
  useSoundsAhead([KNOCK]);
  const [stands, figures] = useMemo(() => {
    const these = (...kinds: ConvenienceStandType[]) =>
      orderStands(convenienceStands, { kinds, hasPet });
    return [these(COMMON, OVEN, PROMO), these(MOVING, MOVING_AD)];
  }, [convenienceStands, hasPet]);
  return (
    <Shopping
      settings={SETTINGS}
      uiResources={uiResources}
      walls={uiResources.bg}
      stands={stands}
      figures={
        <>
          {standPlaces(stands).places.map(({ id, type, width, ...place }) =>
            type === COMMON ? (
              <View key={id} style={[styles.hut, place]}>
                <FairyLights lights={hutBulbs(width)} size={0.09 * SCREEN_HEIGHT} />
              </View>
            ) : null,
          )}
          {figures.map((stand) => (
            <MovingStand key={stand.id} stand={stand} />
          ))}
        </>
      }
      countOf={countOf}
      onPressCodeMachine={knock}
      onNext={(foods) => go.replace('ChristmasPackage', { convenienceFoods: foods, uiResources })}
    />
  );
};

const styles = StyleSheet.create({ hut: { position: 'absolute', pointerEvents: 'none' } });
