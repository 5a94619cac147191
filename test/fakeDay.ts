import type { AttendanceReward } from '../src/api/AttendanceAPI';

/** A day of a calendar event that gives 200 Money. */
export const fakeDay = (
  day: number,
  changes: Partial<AttendanceReward> = {},
): AttendanceReward => ({
  id: day,
  day,
  attendanceEventId: 1,
  type: 0,
  amount: 200,
  name: '200 Money',
  activeImage: `day-${day}.png`,
  inactiveImage: `day-${day}-claimed.png`,
  rewardImage: 'coins.png',
  rewardBackground: '',
  userAttendanceRewards: [],
  ...changes,
});
