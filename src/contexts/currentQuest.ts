import { DecorItemType, UserQuestStatus } from '../api/enums';
import type { QuestInfo, QuestTask } from '../api/QuestAPI';
import type { AdoptionInfo } from '../api/ShopAPI';
import { getLangaugeLabel } from '../i18n/getLangaugeLabel';

const has = (task: QuestTask | undefined, wanted: UserQuestStatus) =>
  task?.userQuestTasks.some(({ status }) => status === wanted) ?? false;

/** The pet that a step pays, as its adoption certificate shows it. */
const adoptionOf = ({ itemType, itemId, pet }: QuestTask): AdoptionInfo | undefined =>
  itemType === 'pet' && pet
    ? {
        id: itemId,
        nickname: '',
        decorItemType: DecorItemType.Pet,
        isEditMode: false,
        name: getLangaugeLabel(pet.name, pet.petTranslations),
        translations: pet.petTranslations,
        imagePath: pet.thumbImage,
        price: pet.price,
        fakePrice: pet.price,
        badgeImagePath: '',
        isNew: false,
        owned: false,
      }
    : undefined;

/** The player works on the first step that the server has started and not yet paid. */
export const currentQuestOf = (questInfo?: QuestInfo) => {
  const questTasks = questInfo && [...questInfo.questTasks].sort((a, b) => a.step - b.step);
  const currentQuest = questTasks?.find(
    (task) => task.userQuestTasks.length > 0 && !has(task, UserQuestStatus.COMPLETED),
  );
  const status = has(currentQuest, UserQuestStatus.READY_TO_RECEIVE)
    ? UserQuestStatus.READY_TO_RECEIVE
    : UserQuestStatus.IN_PROGRESS;
  return {
    questInfo,
    questTasks,
    currentQuest,
    currentUserQuestStatus: currentQuest ? status : null,
    currentQuestAdoptionInfo: currentQuest && adoptionOf(currentQuest),
  };
};
