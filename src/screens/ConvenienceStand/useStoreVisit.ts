import { ConvenienceAPI, type ConvenienceStandInfo } from '../../api/ConvenienceAPI';
import { ConvenienceStandType, QuestTaskArea } from '../../api/enums';
import { useVisit } from '../../kit/hooks/useVisit';
import { SCREEN_HEIGHT } from '../../kit/layout';
import { cfImage } from '../../kit/utils/cfImage';
import { STORE_CART } from '../../play/store/cart/slots';
import { orderStands } from '../../play/store/shelf/orderStands';
import { standPictures } from '../../play/store/shelf/standPictures';
import { useWantedFoods } from '../../play/store/useWantedFoods';

const CART = {
  width: STORE_CART.width * SCREEN_HEIGHT,
  height: STORE_CART.height * SCREEN_HEIGHT,
};

/** What stands at the door. */
const firstOf = (stands: readonly ConvenienceStandInfo[]) =>
  orderStands(stands, { kinds: [ConvenienceStandType.COMMON], hasPet: false }).slice(0, 1);

/** The store of this visit. */
export const useStoreVisit = () => {
  const wanted = useWantedFoods(QuestTaskArea.convenienceStore);
  return useVisit({
    ask: () =>
      ConvenienceAPI.getConvenienceStands(wanted.length ? { convenienceFoodId: wanted } : {}),
    pictures: ({ uiResources, convenienceStands }) => [
      uiResources.bg[0],
      ...[uiResources.cartFront, uiResources.cartBack].map((cart) => cfImage(cart, CART)),
      ...firstOf(convenienceStands).flatMap(standPictures),
    ],
  });
};
