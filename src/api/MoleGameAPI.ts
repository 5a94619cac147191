import { BaseAPI } from './BaseAPI';
import type { MoleGameCharacterType } from './enums';
import type { Report } from './KeptReports';

export interface MoleGameCharacterInfo {
  id: number;
  type: MoleGameCharacterType;
  normalImage: string;
  /** Holding a coin. */
  normalImageWithPop: string;
  hitImage: string;
}

/** Amounts are money, points are the score. */
export interface MoleGameInfo {
  moleGame: {
    /** The least that a game brings. */
    basicPopBonus: number;
    /** For each coin that was caught. */
    catchPopBonus: number;
    poppingTimePopBonus: number;
  };
  difficultyInfo: {
    /** How often something looks out of the holes, in ms: a second and a third pace join the first. */
    firstPatternSpeed: number;
    secondPatternSpeed: number;
    thirdPatternSpeed: number;
    /** How likely it is the friend, and how likely a monster has a coin. */
    zerizProb: number;
    hasPopProb: number;
    /** Coins are caught up to so much money. */
    maxCatchPopBonus: number;
    /** So many points bring the bonus. */
    bonusThreshold: number;
    pointMoneyBonus: number;
  };
  characterInfoList: readonly MoleGameCharacterInfo[];
  uiResources: {
    closeButton: string;
    lobbyBackgroundImage: string;
    lobbyGuideImage: string;
    inGameBackgroundImage: string;
    floorImage: string;
    hammer: string;
    hitMark: string;
    hole: { back: string; front: string };
    timerImage: string;
    readyImage: string;
    goImage: string;
    endImage: string;
    magician: { normal: string; hit: string; miss: string };
    poppingTime: {
      pumpkin: string;
      background: string;
      popCandyList: readonly string[];
      box: { normal: string; hit: string; final: string };
    };
    resultScreen: {
      bg: string;
      resultCharacterDefault: string;
      resultCharacterHappy: string;
      resultZerizCry: string;
      resultZerizHappy: string;
    };
  };
}

class MoleGameAPIHandler extends BaseAPI {
  constructor() {
    super('/moleGame');
  }

  /** `poppingTimeProb`: how likely a game is to go on to the bonus stage. */
  getMoleGameInfo() {
    return this.get<{ moleGameInfo: MoleGameInfo; poppingTimeProb: number }>({ endPoint: '/info' });
  }

  /** For `KeptReports`. `moneyAmount`: what the result paid; the server adds the bonus stage. */
  endMoleGame(body: {
    isPoppingTime: boolean;
    moneyAmount: number;
    pointAmount: number;
  }): Report<object> {
    return { endPoint: '/moleGame/end', body };
  }
}

export const MoleGameAPI = new MoleGameAPIHandler();
