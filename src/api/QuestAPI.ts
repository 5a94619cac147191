import { BaseAPI } from './BaseAPI';
import type { QuestTaskArea, RewardValueType, UserQuestStatus } from './enums';
import type { Translation } from './records';

export interface QuestInfo {
  /** Every step of the player's quest, also those that are done. */
  questTasks: QuestTask[];
}

export interface QuestTask {
  id: number;
  questId: number;
  step: number;
  area: QuestTaskArea;
  /** What the step is about, by its number; in some areas several, separated by commas. */
  targetId: string;
  itemType: 'money' | 'character' | 'background' | 'desk' | 'deskItem' | 'pet';
  itemId: number;
  /** Money to be paid when `itemType` is "money". */
  amount: number;
  rewardValueType: RewardValueType;
  questTaskImages: { id: number; imagePath: string }[];
  /** Empty while the step hasn't begun. */
  userQuestTasks: { status: UserQuestStatus }[];
  character?: { name: string; normalImage: string; characterTranslations: Translation[] };
  background?: { name: string; imagePath: string; backgroundTranslations: Translation[] };
  desk?: { name: string; imagePath: string; deskTranslations: Translation[] };
  deskItem?: { name: string; imagePath: string; deskItemTranslations: Translation[] };
  pet?: { name: string; price: number; thumbImage: string; petTranslations: Translation[] };
}

class QuestAPIHandler extends BaseAPI {
  constructor() {
    super('/quest');
  }

  /** There is no `data` when the player has no quest. */
  getQuest(params: { appVersion: string }) {
    return this.get<{ data?: QuestInfo }>({ endPoint: '/', params });
  }

  /** Whether the current step is done. Nothing asks: `getQuest` tells it too. */
  checkQuestCompleted(body: object = {}) {
    return this.post<{ isCompleted: boolean }>({ endPoint: '/check', body });
  }

  /** Pays the step that is done. `statusCode` 200: paid. */
  receiveQuestReward(body: { taskId: number }) {
    return this.post<{ statusCode: number }>({ endPoint: '/receiveReward', body });
  }
}

export const QuestAPI = new QuestAPIHandler();
