import { BaseAPI } from './BaseAPI';
import type { TycoonGameCustomerMotionType, TycoonGameCustomerType } from './enums';
import type { Report } from './KeptReports';
import type { AdCountInfo } from './records';

export interface TycoonGameCustomer {
  id: number;
  name: string;
  type: TycoonGameCustomerType;
  /** One picture for each mood. */
  tycoonGameCustomerMotions: { type: TycoonGameCustomerMotionType; imagePath: string }[];
}

export interface TycoonGameFood {
  id: number;
  /** The button. */
  imagePath: string;
  /** The thing alone, whose outline customers ask for. */
  tycoonGameFoodIcon: { imagePath: string };
}

/** The bakery, as the server furnishes it. What isn't a list or a colour is a picture. */
export interface TycoonGameInfo {
  id: number;
  backgroundImage: string;
  tableImage: string;
  /** So many orders have to be served in full. */
  customerLimit: number;
  tycoonGameCustomers: TycoonGameCustomer[];
  tycoonGameFoods: TycoonGameFood[];
  imageResources: {
    mainTitleImage: string;
    readyDisplay: string;
    goDisplay: string;
    gameEndDisplay: string;
    specialCustomerShowTitle: string;
    customerCountImage: string;
    counterIconImage: string;
    /** For orders of three, four and five things. */
    speechBubbles: string[];
    currentArrowImage: string;
    checkMarkImage: string;
    wrongMarkImage: string;
    tableDecorator: string;
    /** What each famous customer leaves on the counter. */
    specialRewardBox: { customerId: number; small: string; bigClosed: string; bigOpen: string }[];
    specialRewardTitle: string;
    touchBoxText: string;
    confirmButton: string;
    /** An order lasts 700 ms for each but the first. */
    timerImages: string[];
    startButton: string;
    lobbyCharacter: string;
    lobbyCharacterDeco: string;
    boardTitleTextColor: string;
    boardDescTextColor: string;
    boardHowToPlayTextColor: string;
    closeButtonImage: string;
    rewardBackground: string;
    rewardCharacter: string;
    rewardBox: { id: number; closed: string; open: string }[];
    rewardSpeechBubbles: string[];
    rewardSpeechTextColor: string;
  };
  soundResources: Record<
    'click' | 'success' | 'fail' | 'ready' | 'go' | 'special' | 'gameEnd',
    string
  >;
}

export interface TycoonGameMissionSymbol {
  /** Which shape it is: see `answerType`. */
  name: string;
  imagePath: string;
}

export interface FanSignGameInfo {
  tycoonGameCustomers: TycoonGameCustomer[];
  /** What a fan may wish for: signs to be drawn one after the other. */
  tycoonGameMissions: { id: number; tycoonGameMissionSymbols: TycoonGameMissionSymbol[] }[];
}

interface Day {
  /** The device's time zone, in hours: negative east of UTC. */
  offsetHour: number;
}

/** The bakery and the fan meeting. */
class TycoonGameApiHandler extends BaseAPI {
  constructor() {
    super('/tycoonGame');
  }

  getTycoonGameInfo() {
    return this.get<{ tycoonGameInfo: TycoonGameInfo }>({ endPoint: '/info' });
  }

  /** Opens a game: whether somebody famous comes at its end. */
  getIsSpecialGuest() {
    return this.get<{ result: boolean }>({ endPoint: '/isSpecialGuest' });
  }

  getAdCountInfo(params: Day) {
    return this.get<{ adCountInfo: AdCountInfo }>({ endPoint: '/adCountInfo', params });
  }

  getFanSignGameInfo() {
    return this.get<{ fanSignGame: FanSignGameInfo; specialGuestProb: number }>({
      endPoint: '/fanSignGameInfo',
    });
  }

  /** For `KeptReports`: the famous customer was served. */
  rewardSpecialGuest(body: Day): Report<{ specialReward: { rewardAmount: number } }> {
    return { endPoint: '/tycoonGame/rewardSpecialGuest', body };
  }

  /** For `KeptReports`: all customers were served. Nothing is paid any more when the day's pay is earned. */
  rewardTycoonGame(body: Day): Report<{ rewardAmount: number }> {
    return { endPoint: '/tycoonGame/rewardTycoonGame', body };
  }

  /** For `KeptReports`: how a fan meeting ended. */
  rewardFanSignGame(body: { rouletteResult: number; isSpecialGuest: boolean }): Report<object> {
    return { endPoint: '/tycoonGame/rewardFanSignGame', body };
  }
}

export const TycoonGameAPI = new TycoonGameApiHandler();
