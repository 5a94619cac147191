import { QuestTaskArea, UserQuestStatus } from '../../../api/enums';
import type { ParfaitContainer } from '../../../api/ParfaitFood';
import { useQuest } from '../../../contexts/QuestContext';
import type { Stand } from '../../../play/counter/Container';

/** Of all that gives one of these foods, the last: what was unlocked late is what a quest is about. */
const wantedOn = (
  stands: readonly Stand<ParfaitContainer>[],
  foodIds: readonly number[],
): number | undefined =>
  stands
    .flatMap(
      ({ containers }) =>
        containers.find(({ food }) => food.parfaitFoods.some(({ id }) => foodIds.includes(id)))
          ?.id ?? [],
    )
    .at(-1);

/** What the player's quest asks for on these stands. */
export const useWantedContainer = (
  stands: readonly Stand<ParfaitContainer>[],
): number | undefined => {
  const { currentQuest, currentUserQuestStatus } = useQuest();
  if (currentQuest?.area !== QuestTaskArea.parfait) return undefined;
  if (currentUserQuestStatus !== UserQuestStatus.IN_PROGRESS) return undefined;
  return wantedOn(stands, currentQuest.targetId.split(',').map(Number));
};
