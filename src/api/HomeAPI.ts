import { Device } from '../platform/device';
import { BaseAPI } from './BaseAPI';
import type { RouletteRewardType } from './enums';

/** What the wheel gives. The server draws it. */
export interface WheelPrize {
  /** From 1 to 6: the section that comes to stand under the pointer. */
  selectedSectionNumber: number;
  rewardType: RouletteRewardType;
  amount: number;
  imagePath: string;
}

class HomeAPIHandler extends BaseAPI {
  constructor() {
    super('/home');
  }

  receiveRouletteReward(rouletteId: number) {
    return this.post<WheelPrize>({
      endPoint: '/receiveRouletteReward',
      params: { rouletteId, offsetHour: Device.utcOffset() },
    });
  }
}

export const HomeAPI = new HomeAPIHandler();
