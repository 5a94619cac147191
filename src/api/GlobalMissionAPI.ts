import { Device } from '../platform/device';
import { BaseAPI } from './BaseAPI';
import type { ConvenienceFood } from './ConvenienceAPI';
import type { GlobalMissionStatus, RewardType } from './enums';
import type { Report } from './KeptReports';
import type { UserGlobalMissionStatus, UserPersonalMissionStatus } from './serverCodes';

export interface UserPersonalMission {
  /** With the game that has just ended. */
  playCount: number;
  personalMission: { targetCount: number; rewardAmount: number; rewardType: RewardType };
}

/** How the event stands, and what it has paid this player. */
export interface GlobalMissionInfo {
  status: GlobalMissionStatus;
  userGlobalMission: { status: UserGlobalMissionStatus };
  userPersonalMission: { status: UserPersonalMissionStatus };
}

type Box = 'foodBoxImage' | 'boxSize' | 'boxWidth' | 'boxHeight';
type Slice = 'pickedImage' | 'pickedSize' | 'pickedWidth' | 'pickedHeight';

/** The puzzle's cake. What is missing is as it always was. */
export interface PuzzleFood extends Partial<Pick<ConvenienceFood, Box | Slice>> {
  /** With burning candles. */
  beforeOpeningImage?: string;
  /** While they go out. */
  openingImages?: string;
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

  getPuzzleFood() {
    return this.get<{ convenienceFood?: PuzzleFood }>({ endPoint: '/puzzleFood' });
  }

  /** For `KeptReports`. `puzzlePosition`: JSON text that says where each part was dropped. */
  completePuzzle(body: { puzzlePosition: string }): Report<object> {
    return { endPoint: '/globalMission/completePuzzle', body };
  }

  // --- for the event's own screens, which don't exist so far --------------------------------------

  getInfo(params: object = {}) {
    return this.get<GlobalMissionInfo>({ endPoint: '/info', params });
  }

  getFanArts() {
    return this.get<{ fanArts: { imageUrl?: string; nickname: string }[] }>({
      endPoint: '/fanArts',
    });
  }

  globalMissionReward(body: object = {}) {
    return this.post<GlobalMissionInfo>({ endPoint: '/globalMissionReward', body });
  }

  /** A full board pays by itself: this only tells whether it has. */
  personalMissionReward(body: object = {}) {
    return this.post<GlobalMissionInfo>({ endPoint: '/personalMissionReward', body });
  }
}

export const GlobalMissionAPI = new GlobalMissionAPIHandler();
