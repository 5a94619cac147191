import { BaseAPI } from './BaseAPI';
import type { Report } from './KeptReports';
import type { MiniMartFood, MiniMartInfo } from './MiniMartInfo';

class MiniMartAPIHandler extends BaseAPI {
  constructor() {
    super('/miniMart');
  }

  /** `petMotionIds` are those of the player's pet, if there is one. */
  getMiniMartInfo(params: { petMotionIds?: number[] }) {
    return this.get<{ miniMartInfo: MiniMartInfo }>({ endPoint: '/info', params });
  }

  getMiniMartFoods() {
    return this.get<{ miniMartFoods: MiniMartFood[] }>({ endPoint: '/miniMartFoods' });
  }

  /** For administrators. */
  getOneMiniMartFood(params: { miniMartFoodId: number }) {
    return this.get<{ miniMartFood: MiniMartFood }>({ endPoint: '/miniMartFood', params });
  }

  /** For `KeptReports`: what was eaten in a show. */
  rewardMiniMartFood(body: { miniMartFoodIds: number[] }): Report<{ result: boolean }> {
    return { endPoint: '/miniMart/rewardMiniMartFood', body };
  }

  /** For `KeptReports`: recipes whose food was eaten. */
  addUserMiniMartRecipe(body: { miniMartRecipeIdList: number[] }): Report<object> {
    return { endPoint: '/miniMart/addUserMiniMartRecipe', body };
  }
}

export const MiniMartAPI = new MiniMartAPIHandler();
