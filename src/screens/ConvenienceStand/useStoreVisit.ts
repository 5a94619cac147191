import { ConvenienceAPI } from '../../api/ConvenienceAPI';
import { ConvenienceStandType, QuestTaskArea } from '../../api/enums';
import { useAuth } from '../../contexts/AuthContext';
import { useVisit } from '../../kit/hooks/useVisit';
import { STORE_CART } from '../../play/store/cart/slots';
import { machinePictures } from '../../play/store/codes/machineLook';
import { entrancePictures } from '../../play/store/entrancePictures';
import { orderStands } from '../../play/store/shelf/orderStands';
import { standPictures } from '../../play/store/shelf/standPictures';
import { useWantedFoods } from '../../play/store/useWantedFoods';

const { COMMON, AD, ICECREAM, PET, AD_ICECREAM, PROMO } = ConvenienceStandType;
/** What the store has. */
export const KINDS = [COMMON, AD, ICECREAM, PET, AD_ICECREAM, PROMO];

/** The store of this visit. The code machine is at the door if that is what the player wants. */
export const useStoreVisit = (wantsMachine: boolean) => {
  const hasPet = useAuth().userInfo.userPet !== null;
  const wanted = useWantedFoods(QuestTaskArea.convenienceStore);
  return useVisit({
    ask: () =>
      ConvenienceAPI.getConvenienceStands(wanted.length ? { convenienceFoodId: wanted } : {}),
    pictures: (stands) => [
      ...entrancePictures(stands, STORE_CART),
      ...stands.convenienceStands
        .filter(({ type }) => wantsMachine && type === PROMO)
        .flatMap(({ metadata }) => machinePictures(metadata)),
      // Its edge can be seen.
      ...orderStands(stands.convenienceStands, { kinds: KINDS, hasPet })
        .slice(1, 2)
        .flatMap((stand) => standPictures(stand).slice(0, 1)),
    ],
  });
};
