import { QuestTaskArea, UserQuestStatus } from '../../../api/enums';
import { useQuest } from '../../../contexts/QuestContext';
import type { Stand } from '../../../play/counter/Container';

/** The first menu on these stands that the player's quest asks for. */
export const useWantedMenu = (stands: readonly Stand<unknown>[]): number | undefined => {
  const { currentQuest, currentUserQuestStatus } = useQuest();
  if (currentQuest?.area !== QuestTaskArea.lunchTray) return undefined;
  if (currentUserQuestStatus === UserQuestStatus.READY_TO_RECEIVE) return undefined;
  const wanted = currentQuest.targetId.split(',').map(Number);
  return stands.flatMap(({ containers }) => containers).find(({ id }) => wanted.includes(id))?.id;
};
