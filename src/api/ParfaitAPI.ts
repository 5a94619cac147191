import { codePushVersion } from '../platform/settings';
import { BaseAPI } from './BaseAPI';
import type { Report } from './KeptReports';
import type { ParfaitInfo } from './ParfaitInfo';

/** How a show with a parfait ended. */
export interface ParfaitEnd {
  /** Of the levels that the show reached, in their order. */
  acquiredParfaitLevelIds: number[];
  /** By the places of the parfait, with 0 for an empty one. */
  parfaitFoodIds: number[];
  /** Filled in the level in progress. */
  currentGauge: number;
  isLevelUp: boolean;
  /** There was nothing left to fill. */
  isMaxLevel: boolean;
  isFinalLevelUnlockedInFrontEnd: boolean;
  /** Where the player stood before the show. */
  currentParfaitLevelId: number;
}

class ParfaitAPIHandler extends BaseAPI {
  constructor() {
    super('/parfait');
  }

  getParfaitInfo() {
    return this.get<{ parfaitInfo: ParfaitInfo }>({
      endPoint: '/info',
      params: { version: codePushVersion },
    });
  }

  /** For `KeptReports`. */
  endParfait(body: ParfaitEnd): Report<{ statusCode: number }> {
    return { endPoint: '/parfait/end', body };
  }

  /** For `KeptReports`: what a whole parfait turned out to be. */
  addUserParfaitRecipe(body: { parfaitRecipeId: number }): Report<object> {
    return { endPoint: '/parfait/userParfaitRecipe', body };
  }
}

export const ParfaitAPI = new ParfaitAPIHandler();
