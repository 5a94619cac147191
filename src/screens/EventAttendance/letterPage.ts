import type { AttendanceReward } from '../../api/AttendanceAPI';

/** Days on one sheet of the letter. */
export const ATTENDANCE_CHUNK_SIZE = 6;

export const isClaimed = ({ userAttendanceRewards }: AttendanceReward) =>
  userAttendanceRewards.length > 0;

/** Where the sheet with the next day begins. The last sheet stays when all days are claimed. */
export const calculateCurrentPageStartIndex = (
  claimed: number,
  total: number,
  chunk = ATTENDANCE_CHUNK_SIZE,
) => {
  const lastPage = Math.max(0, (Math.ceil(total / chunk) - 1) * chunk);
  return Math.min(claimed - (claimed % chunk), lastPage);
};

/** One record for each day, in their order: the money on top of a milestone is no day of its own. */
const daysOf = (rewards: readonly AttendanceReward[]) => {
  const days = new Map<number, AttendanceReward>();
  for (const reward of rewards) {
    const known = days.get(reward.day);
    if (!known || reward.attendanceEventId < known.attendanceEventId) days.set(reward.day, reward);
  }
  return [...days.values()].sort((a, b) => a.id - b.id);
};

/** The days of the sheet on which the next stamp comes. */
export const currentPage = (rewards: readonly AttendanceReward[]) => {
  const days = daysOf(rewards);
  const start = calculateCurrentPageStartIndex(days.filter(isClaimed).length, days.length);
  return days.slice(start, start + ATTENDANCE_CHUNK_SIZE);
};

/** The money that comes on top of a day's present: the second record of that day. */
export const bonusOf = (rewards: readonly AttendanceReward[], day: number) =>
  rewards.filter((reward) => reward.day === day)[1]?.amount ?? 0;
