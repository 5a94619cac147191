import { BaseAPI } from './BaseAPI';
import type { QuestInfo } from './records';

class QuestAPIHandler extends BaseAPI {
  constructor() {
    super('/quest');
  }

  /** There is no `data` when the player has no quest. */
  getQuest(params: { appVersion: string }) {
    return this.get<{ data?: QuestInfo }>({ endPoint: '/', params });
  }

  /** Pays the step that is done. `statusCode` 200: paid. */
  receiveQuestReward(body: { taskId: number }) {
    return this.post<{ statusCode: number }>({ endPoint: '/receiveReward', body });
  }
}

export const QuestAPI = new QuestAPIHandler();
