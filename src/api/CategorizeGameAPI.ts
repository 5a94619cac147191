import { BaseAPI } from './BaseAPI';
import type { Report } from './KeptReports';

export type Side = 'left' | 'right';

/** A kind of dolls, and how they look: waiting, packed, and thrown to the wrong side. */
export interface CategorizeGameCharacter {
  /** Where it belongs. */
  direction: Side;
  normalImage: string;
  goodImage: string;
  badImage: string;
}

/** Amounts of money. */
interface CategorizeGameBonus {
  basicPopBonus: number;
  /** For `bonusThreshold` points. */
  pointsPopBonus: number;
  poppingTimePopBonus: number;
}

export interface CategorizeGameUiResources {
  backgroundImage: string;
  feverBackgroundImage: string;
  poppingTimeBackgroundImage: string;
  scoop: string;
  titleCharacter: string;
  startButton: string;
  closeButton: string;
  readyImage: string;
  goImage: string;
  endImage: string;
  leftButton: string;
  rightButton: string;
  leftButtonActive: string;
  rightButtonActive: string;
  /** The digits from 0 to 9. */
  numbers: readonly string[];
  /** Stands after the digits. */
  combo: string;
  feverTitle: string;
  timerImage: string;
  poppingTimeTitle: string;
  resultBackgroundImage: string;
  resultCharacterImage: string;
  resultCharacterBonusImage: string;
}

export interface CategorizeGameInfo {
  /** How likely a game is to end with the popping time. */
  poppingTimeProb?: number;
  bonusThreshold: number;
  /** Two kinds for each side; the second ones join later. */
  leftCategorizeGameCharacters: readonly CategorizeGameCharacter[];
  rightCategorizeGameCharacters: readonly CategorizeGameCharacter[];
  poppingTimeCharacter: CategorizeGameCharacter;
  categorizeGame: CategorizeGameBonus;
  uiResources: CategorizeGameUiResources;
}

class CategorizeGameAPIHandler extends BaseAPI {
  constructor() {
    super('/categorizeGame');
  }

  getGameInfo() {
    return this.get<{ categorizeGameInfo: CategorizeGameInfo }>({ endPoint: '/gameInfo' });
  }

  /** For `KeptReports`. `rewardAmount`: all that the game paid, with the popping time. */
  endGame(body: { rewardAmount: number; totalPoints: number }): Report<object> {
    return { endPoint: '/categorizeGame/endGame', body };
  }
}

export const CategorizeGameAPI = new CategorizeGameAPIHandler();
