import { Device } from '../platform/device';
import { BaseAPI } from './BaseAPI';

/** What a full stamp board pays. */
export enum RewardType {
  MONEY = 'money',
  CHARACTER = 'character',
  BACKGROUND = 'background',
  DESK = 'desk',
  DESK_ITEM = 'desk_item',
  PET = 'pet',
  LUCKY_DRAW = 'lucky_draw',
}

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
