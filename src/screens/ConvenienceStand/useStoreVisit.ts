import { ConvenienceAPI } from '../../api/ConvenienceAPI';
import { QuestTaskArea } from '../../api/enums';
import { useVisit } from '../../kit/hooks/useVisit';
import { useWantedFoods } from '../../play/store/useWantedFoods';

/** The store of this visit. */
export const useStoreVisit = () => {
  const wanted = useWantedFoods(QuestTaskArea.convenienceStore);
  return useVisit({
    ask: () =>
      ConvenienceAPI.getConvenienceStands(wanted.length ? { convenienceFoodId: wanted } : {}),
    pictures: ({ uiResources }) => [uiResources.bg[0], uiResources.cartFront, uiResources.cartBack],
  });
};
