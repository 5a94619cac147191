import { BaseAPI } from './BaseAPI';
import type { Report } from './KeptReports';

/** `reward`: the money that the game brought. */
interface MiniGameResult {
  result?: { success: boolean; reward?: number };
}

class MiniGameAPIHandler extends BaseAPI {
  constructor() {
    super('/miniGame');
  }

  /** For `KeptReports`. `successCount`: how many of the eight photos are good. */
  endMiniGame(body: { successCount: number }): Report<MiniGameResult> {
    return { endPoint: '/miniGame/end', body };
  }
}

export const MiniGameAPI = new MiniGameAPIHandler();
