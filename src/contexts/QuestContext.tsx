import {
  createContext,
  type ReactNode,
  type RefObject,
  useCallback,
  useContext,
  useMemo,
  useRef,
  useState,
} from 'react';
import type { Animated } from 'react-native';
import { DecorItemType, QuestTaskArea, UserQuestStatus } from '../api/enums';
import { QuestAPI } from '../api/QuestAPI';
import type { AdoptionInfo, QuestInfo, QuestTask } from '../api/records';
import { getLangaugeLabel } from '../i18n/getLangaugeLabel';

export interface Quest {
  questInfo?: QuestInfo;
  /** In the order of their steps. */
  questTasks?: QuestTask[];
  currentQuest?: QuestTask;
  currentUserQuestStatus: UserQuestStatus | null;
  /** Only when the current step pays a pet. */
  currentQuestAdoptionInfo?: AdoptionInfo;
  /** A tap on the quest bubble is ignored meanwhile. */
  fetchingQuestInfo: RefObject<boolean>;
  /** With an area: only when the current step belongs to it. */
  getQuestInfo(area?: QuestTaskArea): Promise<void>;
  getQuestShopTabAreaName(type: DecorItemType): QuestTaskArea | null;
  /** Pulses when this is what the current step asks for. */
  startPulseAnim(targetId: number, area: QuestTaskArea): void;
  /** For the view of the current step's target. */
  pulseAnimStyle: { transform?: { scale: Animated.AnimatedInterpolation<number> }[] };
}

const SHOP_AREAS = {
  [DecorItemType.Character]: QuestTaskArea.character,
  [DecorItemType.Background]: QuestTaskArea.background,
  [DecorItemType.Desk]: QuestTaskArea.desk,
  [DecorItemType.DeskItem]: QuestTaskArea.deskItem,
  [DecorItemType.Pet]: QuestTaskArea.pet,
};

const getQuestShopTabAreaName = (type: DecorItemType) => SHOP_AREAS[type] ?? null;

const nothing: Quest = {
  currentUserQuestStatus: null,
  fetchingQuestInfo: { current: false },
  getQuestInfo: async () => {},
  getQuestShopTabAreaName: () => null,
  startPulseAnim: () => {},
  pulseAnimStyle: {},
};

export const QuestContext = createContext(nothing);

export const useQuest = () => useContext(QuestContext);

const currentOf = (tasks: QuestTask[]) =>
  tasks.find(
    ({ userQuestTasks }) =>
      userQuestTasks.length > 0 &&
      !userQuestTasks.some(({ status }) => status === UserQuestStatus.COMPLETED),
  );

const adoptionOf = (task?: QuestTask): AdoptionInfo | undefined =>
  task?.itemType === 'pet' && task.pet
    ? {
        id: task.itemId,
        nickname: '',
        decorItemType: DecorItemType.Pet,
        isEditMode: false,
        name: getLangaugeLabel(task.pet.name, task.pet.petTranslations),
        translations: task.pet.petTranslations,
        imagePath: task.pet.thumbImage,
        price: task.pet.price,
        fakePrice: task.pet.price,
        badgeImagePath: '',
        isNew: false,
        owned: false,
      }
    : undefined;

export const QuestContextProvider = ({ children }: { children: ReactNode }) => {
  const [questInfo, setQuestInfo] = useState<QuestInfo>();
  const fetchingQuestInfo = useRef(false);

  const getQuestInfo = useCallback(async () => {
    fetchingQuestInfo.current = true;
    try {
      setQuestInfo((await QuestAPI.getQuest({ appVersion: '0.1.0' })).data);
    } finally {
      fetchingQuestInfo.current = false;
    }
  }, []);

  const quest = useMemo(() => {
    const questTasks = questInfo?.questTasks.toSorted((a, b) => a.step - b.step);
    const currentQuest = questTasks && currentOf(questTasks);
    const ready = currentQuest?.userQuestTasks.some(
      ({ status }) => status === UserQuestStatus.READY_TO_RECEIVE,
    );
    return {
      questInfo,
      questTasks,
      currentQuest,
      currentUserQuestStatus: currentQuest
        ? ready
          ? UserQuestStatus.READY_TO_RECEIVE
          : UserQuestStatus.IN_PROGRESS
        : null,
      currentQuestAdoptionInfo: adoptionOf(currentQuest),
      fetchingQuestInfo,
      getQuestInfo,
      getQuestShopTabAreaName,
      startPulseAnim: nothing.startPulseAnim,
      pulseAnimStyle: nothing.pulseAnimStyle,
    };
  }, [questInfo, getQuestInfo]);

  return <QuestContext value={quest}>{children}</QuestContext>;
};
