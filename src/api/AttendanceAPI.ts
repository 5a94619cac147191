import { BaseAPI } from './BaseAPI';

/** An event that pays for showing up on a day. */
export interface AttendanceEvent {
  attendanceRewards: unknown[];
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
    return this.get<{ attendanceEvent: AttendanceEvent; activateTodayReward: boolean }>({
      endPoint: '/attendanceEvent',
    });
  }

  giveDailyReward(body: { offsetHour: number }) {
    return this.post<{ result?: DailyRewardResult }>({ endPoint: '/dailyReward', body });
  }
}

export const AttendanceAPI = new AttendanceAPIHandler();
