import { BaseAPI } from '../../api/BaseAPI';

/** An event that pays for showing up on a day. */
export interface AttendanceEvent {
  attendanceRewards: unknown[];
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
}

export const AttendanceAPI = new AttendanceAPIHandler();
