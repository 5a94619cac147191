import { codePushVersion } from '../platform/settings';
import { BaseAPI } from './BaseAPI';
import type { Report } from './KeptReports';
import type { LunchInfo } from './LunchInfo';

/** How a show with a tray ended. Its lists go by the places on the table, with 0 for an empty one. */
interface LunchEnd {
  currentGauge: number;
  isLevelUp: boolean;
  isMaxLevel: boolean;
  currentLunchMenuLevelId: number;
  nextLunchMenuLevelId: number;
  lunchMenuIds: number[];
  numOfEatings: number[];
}

export const NORMAL_SCHOOL = 1;
export const CHRISTMAS_SCHOOL = 2;

class LunchAPIHandler extends BaseAPI {
  constructor() {
    super('/lunch');
  }

  getLunchInfo({ lunchSchoolId }: { lunchSchoolId: number }) {
    return this.get<{ lunchInfo: LunchInfo }>({
      endPoint: '/info',
      params: { lunchSchoolId, version: codePushVersion },
    });
  }

  /** For `KeptReports`. `result` is what the show has paid. */
  endLunch(body: LunchEnd): Report<{ result: number }> {
    return { endPoint: '/lunch/endLunch', body };
  }

  /** For `KeptReports`: what two menus were found to become together. */
  addUserLunchRecipe(body: { lunchRecipeIdList: number[] }): Report<object> {
    return { endPoint: '/lunch/addUserLunchRecipe', body };
  }
}

export const LunchAPI = new LunchAPIHandler();
