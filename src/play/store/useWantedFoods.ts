import type { QuestTaskArea } from '../../api/enums';
import { useQuest } from '../../contexts/QuestContext';

/** The foods that the player's quest asks for in this shop. */
export const useWantedFoods = (area: QuestTaskArea): number[] => {
  const { currentQuest } = useQuest();
  const isHere = currentQuest?.area === area && currentQuest.targetId;
  return isHere ? currentQuest.targetId.split(',').map(Number) : [];
};
