import { QuestTaskArea, RewardValueType, UserQuestStatus } from '../src/api/enums';
import type { QuestTask } from '../src/api/QuestAPI';
import { currentQuestOf } from '../src/contexts/currentQuest';
import type { Quest } from '../src/contexts/QuestContext';

/** A quest of one step, which is done and pays 500 money. */
export const fakeQuest = (changes: Partial<QuestTask> = {}): Quest => ({
  ...currentQuestOf({
    questTasks: [
      {
        id: 7,
        questId: 1,
        step: 1,
        area: QuestTaskArea.glacette,
        targetId: '',
        itemType: 'money',
        itemId: 0,
        amount: 500,
        rewardValueType: RewardValueType.NORMAL,
        questTaskImages: [],
        userQuestTasks: [{ status: UserQuestStatus.READY_TO_RECEIVE }],
        ...changes,
      },
    ],
  }),
  fetchingQuestInfo: { current: false },
  getQuestInfo: async () => {},
  getQuestShopTabAreaName: () => null,
  startPulseAnim: () => {},
  pulseAnimStyle: {},
});
