import { RewardValueType, UserQuestStatus } from '../../api/enums';
import type { QuestTask } from '../../api/QuestAPI';
import { ImageAssets } from '../../kit/ImageAssets';

const isSpecial = ({ rewardValueType }: QuestTask) => rewardValueType === RewardValueType.SPECIAL;

export const bubblePictureOf = (task: QuestTask) => {
  const isReady = task.userQuestTasks.some(
    ({ status }) => status === UserQuestStatus.READY_TO_RECEIVE,
  );
  if (isSpecial(task)) {
    return isReady ? ImageAssets.rewardSpecialSpeechBubble : ImageAssets.specialSpeechBubble;
  }
  return isReady ? ImageAssets.rewardRegularSpeechBubble : ImageAssets.regularSpeechBubble;
};

export const stampPictureOf = (task: QuestTask) =>
  isSpecial(task) ? ImageAssets.questStampSpecial : ImageAssets.questStampRegular;
