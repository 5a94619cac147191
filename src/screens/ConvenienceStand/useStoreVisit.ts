import { ConvenienceAPI } from '../../api/ConvenienceAPI';
import { QuestTaskArea } from '../../api/enums';
import { useQuest } from '../../contexts/QuestContext';
import { useVisit } from '../../kit/hooks/useVisit';

/** The foods that the player's quest asks for here. */
export const useWantedFoods = (): number[] => {
  const { currentQuest } = useQuest();
  const isHere = currentQuest?.area === QuestTaskArea.convenienceStore && currentQuest.targetId;
  return isHere ? currentQuest.targetId.split(',').map(Number) : [];
};

/** The store of this visit. */
export const useStoreVisit = () => {
  const wanted = useWantedFoods();
  return useVisit({
    ask: () =>
      ConvenienceAPI.getConvenienceStands(wanted.length ? { convenienceFoodId: wanted } : {}),
    pictures: ({ uiResources }) => [uiResources.bg[0], uiResources.cartFront, uiResources.cartBack],
  });
};
