import { BaseAPI } from './BaseAPI';
import type { RecapAwardType } from './enums';
import type { ChatLine, Translation } from './records';

export enum RecapAwardLevel {
  TOP = 0,
  MIDDLE = 1,
  BOTTOM = 2,
  NEWBIE = 3,
}

/** How an award is called. */
export interface AwardName {
  name: string;
  description: string;
  recapAwardTranslations: { languageCode: string; name: string; description: string }[];
}

export interface RecapAward extends AwardName {
  /** The game that it celebrates. */
  awardType: RecapAwardType;
  badgeImagePath: string;
  /** The winner's outfit, without a face. */
  character: { name: string; normalImage: string; characterTranslations: Translation[] };
  bestRecapAward: AwardName;
  worstRecapAward: AwardName;
}

/** What the player's year was, compared with that of others. */
export interface UserRecapAward {
  recapAwardId: number;
  topPercentile: number;
  playCount: number;
  recapAward: RecapAward;
}

/** How high a game's bar stands at the end of the race. */
export interface WeightedPlayCount {
  awardType: RecapAwardType;
  weightedValue: number;
}

export interface RecapAwardResult {
  /** None for who has finished no show. */
  userRecapAward?: UserRecapAward;
  weightedPlayCounts?: WeightedPlayCount[];
  chatTypes?: { chatList: ChatLine[] }[];
  /** The player had the winner's outfit before. */
  characterRewarded?: boolean;
}

class RecapAPIHandler extends BaseAPI {
  constructor() {
    super('/recap');
  }

  postRecapAward(body: { languageCode: string }) {
    return this.post<RecapAwardResult>({ endPoint: '/award', body });
  }
}

export const RecapAPI = new RecapAPIHandler();
