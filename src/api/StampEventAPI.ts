import { BaseAPI } from './BaseAPI';
import type { StampEventRewardType } from './enums';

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

class StampEventApiHandler extends BaseAPI {
  constructor() {
    super('/stampEvent');
  }

  getGemDraw() {
    return this.get<{ gemDraw: GemDrawInfo }>({ endPoint: '/gemDraw' });
  }
}

export const StampEventAPI = new StampEventApiHandler();
