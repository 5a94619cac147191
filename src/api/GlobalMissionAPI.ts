import { Device } from '../platform/device';
import { BaseAPI } from './BaseAPI';
import type { RewardType } from './enums';

export interface UserPersonalMission {
  /** With the game that has just ended. */
  playCount: number;
  personalMission: { targetCount: number; rewardAmount: number; rewardType: RewardType };
}

class GlobalMissionAPIHandler extends BaseAPI {
  constructor() {
    super('/globalMission');
  }

  /** Counts a finished game. */
  personalMission() {
    return this.post<{ currentUserPersonalMission: UserPersonalMission | null }>({
      endPoint: '/personalMission',
      body: { offsetHour: Device.utcOffset(), appVersion: Device.appVersion() },
    });
  }
}

export const GlobalMissionAPI = new GlobalMissionAPIHandler();
