import { BaseAPI } from './BaseAPI';
import type { GrillFanLetter } from './GrillFanLetter';
import type { GrillInfo } from './GrillInfo';
import type { Report } from './KeptReports';

/** How a show at the grill ended. */
export interface GrillReward {
  /** What the roulette gave, or 1 without it. */
  rouletteResult: number;
  /** Of the levels that the show reached. */
  acquiredGrillLevelIds: number[];
  /** Filled in the last of them. */
  currentGauge: number;
  isLevelUp: boolean;
  isMaxLevel: boolean;
  isFinalLevelUnlockedInFrontEnd: boolean;
  /** Where the player stood before the show. */
  currentGrillLevelId: number;
}

class GrillAPIHandler extends BaseAPI {
  constructor() {
    super('/grill');
  }

  /** `petMotionIds` are those of the player's pet, if there is one. */
  getGrillInfo(params: { petMotionIds?: number[]; appVersion: string }) {
    return this.get<{ grillInfo: GrillInfo }>({ endPoint: '/info', params });
  }

  /** For `KeptReports`: what foods were found to become together. */
  addUserGrillRecipe(body: { grillRecipeIdList: number[] }): Report<object> {
    return { endPoint: '/grill/addUserGrillRecipe', body };
  }

  /** For `KeptReports`. `result` is whether it was paid. */
  rewardGrill(body: GrillReward): Report<{ result: boolean }> {
    return { endPoint: '/grill/rewardGrill', body };
  }

  /** The letter of a fan, if one has written. */
  getFanLetter() {
    return this.get<{ fanLetter: GrillFanLetter | null }>({ endPoint: '/fanLetter' });
  }

  /** The present that came with a letter. `result` is whether it was given. */
  rewardFanLetter(body: { fanLetterRewardId: number }) {
    return this.post<{ result: boolean }>({ endPoint: '/rewardFanLetter', body });
  }
}

export const GrillAPI = new GrillAPIHandler();
