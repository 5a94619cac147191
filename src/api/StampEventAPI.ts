import { BaseAPI } from './BaseAPI';
import type { StampEventRewardType } from './enums';
import type { Report } from './KeptReports';

/** A prize of a draw. */
export interface StampEventReward {
  id: number;
  type: StampEventRewardType;
  amount: number;
  name: string;
  rewardImage: string;
  rewardImageWidth: number;
  rewardImageHeight: number;
}

/** All that can be won, and the scratch ticket that hides what was. */
export interface StampEvent {
  stampEventRewards: StampEventReward[];
  drawScreenBg: string;
  drawTicketFront: string;
  drawTicketBack: string;
}

export interface GemDrawInfo {
  /** What was won. The server has paid it. */
  stampEventReward: StampEventReward;
  stampEvent: StampEvent;
}

/** The card that every delivery stamps. Lists of pictures are addresses with commas between them. */
export interface StampCard extends StampEvent {
  id: number;
  /** How many stamps fill it. */
  maxPlayCount: number;
  /** One for each number of stamps that it may have. */
  couponBannerImages: string;
  couponBackground: string;
  /** A picture for each place, before and after. */
  voidStampImages: string;
  filledStampImages: string;
  stampStick: string;
}

export interface StampEventInfo {
  stampEvent: StampCard;
  /** Absent on a new card. */
  recentUserStampPlay?: { playCount: number };
}

class StampEventApiHandler extends BaseAPI {
  constructor() {
    super('/stampEvent');
  }

  getGemDraw() {
    return this.get<{ gemDraw: GemDrawInfo }>({ endPoint: '/gemDraw' });
  }

  getStampEventInfo() {
    return this.get<{ stampEventInfo: StampEventInfo }>({ endPoint: '/stampEventInfoV2' });
  }

  /** The stamp of a show that doesn't fill the card, for `KeptReports`. */
  updateUserStampPlay(body: { stampEventId: number }): Report<object> {
    return { endPoint: '/stampEvent/updateUserStampPlayV2', body };
  }

  /** The last stamp of a card, for `KeptReports`. The server has paid the prize that it answers. */
  rewardStampEvent(body: { stampEventId: number }): Report<{ reward: StampEventReward }> {
    return { endPoint: '/stampEvent/rewardStampEventV2', body };
  }
}

export const StampEventAPI = new StampEventApiHandler();
