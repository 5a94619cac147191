import { BaseAPI } from './BaseAPI';
import type { AdventCalendarRewardType } from './enums';
import type { AdCountInfo } from './records';

/** One door. */
export interface AdventCalendarDay {
  id: number;
  /** Of December. */
  day: number;
  /** As the server's clock has it. */
  time: 'past' | 'today' | 'future';
  rewarded: boolean;
  /** In the house: shut, shut and lit, open. */
  closedImagePath: string;
  activatedImagePath: string;
  openedImagePath: string;
  /** From close by. */
  modalClosedImagePath: string;
  modalOpenedImagePath: string;
  rewardType: AdventCalendarRewardType;
  /** Of money or gems. */
  amount: number;
  /** Of any other reward. */
  itemId: number;
  rewardImage: string;
}

export interface AdventCalendarInfo {
  backgroundImagePath: string;
  calendarImagePath: string;
  /** In the order in which they stand in the house, from the upper left. */
  adventCalendarDays: AdventCalendarDay[];
}

/** How a door opens: for nothing, after an ad, or for money. */
export type DoorContext = 'today' | 'rewardAd' | 'coin';

/** "2025-12-5 9:7:3" */
export const calendarTime = (now = new Date()) =>
  `${now.getFullYear()}-${now.getMonth() + 1}-${now.getDate()} ` +
  `${now.getHours()}:${now.getMinutes()}:${now.getSeconds()}`;

class AdventCalendarAPIHandler extends BaseAPI {
  constructor() {
    super('/adventCalendar');
  }

  getAdventCalendar(params: { currentTime: string }) {
    return this.get<{ adventCalendar: AdventCalendarInfo | null; bgm?: string }>({
      endPoint: '/adventCalendar',
      params,
    });
  }

  getCalendarAdCountInfo(params: { offsetHour: number }) {
    return this.get<{ adCountInfo: AdCountInfo }>({ endPoint: '/adCountInfo', params });
  }

  /** For an ad that opens no door. A door that opens after one is counted with it. */
  increaseAdView(body: { offsetHour: number }) {
    return this.post<object>({ endPoint: '/increaseAdView', body });
  }

  rewardAdventCalendar(body: {
    adventCalendarDayId: number;
    offsetHour: number;
    context: DoorContext;
    languageCode: string;
    currentTime: string;
  }) {
    return this.post<object>({ endPoint: '/rewardAdventCalendar', body });
  }

  getRewardName(params: {
    adventCalendarRewardType: AdventCalendarRewardType;
    itemId: number;
    languageCode: string;
  }) {
    return this.get<{ rewardName: string }>({ endPoint: '/rewardName', params });
  }
}

export const AdventCalendarAPI = new AdventCalendarAPIHandler();
