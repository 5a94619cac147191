import { BaseAPI } from './BaseAPI';
import type { AttendanceRewardType } from './enums';
import type { Translation } from './records';

/** What one day of an event gives. */
export interface AttendanceReward {
  id: number;
  /** From 1. A milestone has a second record, whose money comes on top. */
  day: number;
  attendanceEventId: number;
  type: AttendanceRewardType;
  /** Of money. */
  amount: number;
  name: string;
  characterTranslations?: Translation[];
  petTranslations?: Translation[];
  backgroundTranslations?: Translation[];
  deskTranslations?: Translation[];
  deskItemTranslations?: Translation[];
  /** On a stamp board the day that can still be claimed; in a letter the day that is stamped. */
  activeImage: string;
  /** The other one of the two. */
  inactiveImage: string;
  rewardImage: string;
  rewardBackground: string;
  /** Not empty: the player has claimed the day. */
  userAttendanceRewards: unknown[];
}

/** An event that pays for showing up on a day. Its pictures are those of a stamp board. */
export interface AttendanceEvent {
  attendanceRewards: AttendanceReward[];
  backgroundImage: string;
  todayArrowImage: string;
  stampStickImage: string;
  receiveBtnImage: string;
  closeBtnImage: string;
  confirmBtnImage: string;
}

/** The answer to a check-in. The server has paid it already. */
export interface DailyRewardResult {
  /** This very request was today's check-in. */
  shouldReward: boolean;
  /** Today's place in the streak of five, from 0. */
  continuity: number;
  /** What its days pay. */
  dailyReward: Record<'reward1' | 'reward2' | 'reward3' | 'reward4' | 'reward5', number>;
}

class AttendanceAPIHandler extends BaseAPI {
  constructor() {
    super('/attendance');
  }

  getAttendanceEvent() {
    return this.get<{ attendanceEvent: AttendanceEvent | null; activateTodayReward: boolean }>({
      endPoint: '/attendanceEvent',
    });
  }

  /** Null when today's has been claimed already. */
  giveAttendanceReward(body: { offSetHour: number; languageCode: string }) {
    return this.post<{ attendanceReward: AttendanceReward | null }>({
      endPoint: '/attendanceReward',
      body,
    });
  }

  giveDailyReward(body: { offsetHour: number }) {
    return this.post<{ result?: DailyRewardResult }>({ endPoint: '/dailyReward', body });
  }
}

export const AttendanceAPI = new AttendanceAPIHandler();
