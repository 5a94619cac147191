import { RewardValueType, UserQuestStatus } from '../../api/enums';
import type { QuestTask } from '../../api/QuestAPI';
import { ImageAssets } from '../../kit/ImageAssets';
import { cfImage } from '../../kit/utils/cfImage';
import { pictureOf, thingIn } from './decorRecord';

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

export const moneyPictureOf = (amount: number) => {
  if (amount < 1000) return ImageAssets.questMoneyLevel1;
  return amount < 2000 ? ImageAssets.questMoneyLevel2 : ImageAssets.questMoneyLevel3;
};

/** Of what a step pays, as wide as it is shown. */
export const rewardPictureOf = (task: QuestTask, width: number) => {
  const thing = thingIn(task);
  return thing ? cfImage(pictureOf(thing), { width }) : moneyPictureOf(task.amount);
};
