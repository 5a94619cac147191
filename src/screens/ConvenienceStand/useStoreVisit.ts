import { ConvenienceAPI } from '../../api/ConvenienceAPI';
import { QuestTaskArea } from '../../api/enums';
import { useVisit } from '../../kit/hooks/useVisit';
import { STORE_CART } from '../../play/store/cart/slots';
import { entrancePictures } from '../../play/store/entrancePictures';
import { useWantedFoods } from '../../play/store/useWantedFoods';

/** The store of this visit. */
export const useStoreVisit = () => {
  const wanted = useWantedFoods(QuestTaskArea.convenienceStore);
  return useVisit({
    ask: () =>
      ConvenienceAPI.getConvenienceStands(wanted.length ? { convenienceFoodId: wanted } : {}),
    pictures: (stands) => entrancePictures(stands, STORE_CART),
  });
};
