import { StyleSheet } from 'react-native';
import { SkyView } from '../../../engine/SkyView';
import { Translator } from '../../../i18n/Translator';
import { useParameters } from '../../../kit/navigation';
import { Picture } from '../../../platform/pictures';
import { PhoneBar } from '../../../play/show/live/PhoneBar';
import { FoodMoverCmp } from '../../../play/table/FoodMoverCmp';
import { TABLE, tableStyle } from '../../../play/table/fivePlaces';
import { PackedFoods } from '../../../play/table/PackedFoods';
import { PetSeat } from '../../../play/table/PetSeat';
import { TableScene } from '../../../play/table/TableScene';
import type { MiniMartBasket } from '../checkout/MiniMartCheckoutScreen';
import { UI_RESOURCES } from '../scene';
import { DUSK, useMartShow } from './useMartShow';

declare module '../../../kit/navigation' {
  interface RouteParameters {
    MiniMartEating: MiniMartBasket;
  }
}

/** Streamer and pet share what came out of the basket. */
export const MiniMartEatingScreen = () => {
  const visit = useParameters('MiniMartEating');
  const show = useMartShow(visit);
  const { table, trail, phase } = show;

  return (
    <TableScene
      show={show}
      title={Translator.t('DefaultConvenienceTitle')}
      background={UI_RESOURCES.eatingBackground}
      music="convenience_mukbang_5.mp3"
      entrance={{ delay: 300 }}
      dusk={{ from: 'farewell', duration: DUSK }}
    >
      {table.pet && <PetSeat pet={table.pet} chair={UI_RESOURCES.petChair} tableTop={TABLE.top} />}
      <Picture source={UI_RESOURCES.desk} fit="contain" style={tableStyle} />
      <PackedFoods
        table={table}
        packages={visit.miniMartFoods}
        isOpen={phase === 'play'}
        isStanding
      />
      <PhoneBar
        isShown={phase === 'entrance' || phase === 'play'}
        onPhoto={() => table.character.showPossingFace()}
      />
      <SkyView sky={trail.behind} style={styles.behind} />
      <FoodMoverCmp table={table} hand={table.hand} />
      <SkyView sky={trail.inFront} style={styles.inFront} />
    </TableScene>
  );
};

/** On both sides of the hand. */
const styles = StyleSheet.create({ behind: { zIndex: 99 }, inFront: { zIndex: 101 } });
