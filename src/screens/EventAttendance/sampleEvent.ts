import type { AttendanceReward } from '../../api/AttendanceAPI';
import { ASSET_HOST } from '../../platform/settings';

const DAYS = 24;

const dayOf = (day: number, today: number): AttendanceReward => ({
  id: day,
  day,
  attendanceEventId: 1,
  type: 0,
  amount: 800,
  name: '800 Money',
  activeImage: `${ASSET_HOST}/content/calendar/letter-day-${day}-stamped.webp`,
  inactiveImage: `${ASSET_HOST}/content/calendar/letter-day-${day}.webp`,
  rewardImage: `${ASSET_HOST}/content/shop/money-2.webp`,
  rewardBackground: '',
  userAttendanceRewards: day < today ? [{}] : [],
});

/** Any day of the anniversary, to be looked at without a server that has one. */
export const sampleEvent = (today: number) => {
  const days = Array.from({ length: DAYS }, (_, i) => dayOf(i + 1, today));
  const bonuses = [6, 12, 18, 24].map((day) => ({
    ...dayOf(day, today),
    id: 100 + day,
    amount: 500,
  }));
  return {
    attendanceEvent: {
      attendanceRewards: [...days, ...bonuses],
      backgroundImage: '',
      todayArrowImage: '',
      stampStickImage: '',
      receiveBtnImage: '',
      closeBtnImage: '',
      confirmBtnImage: '',
    },
    reward: dayOf(today, today),
  };
};
