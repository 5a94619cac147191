/** What the seasons bring. */
import '../../assets/lists/calendar';

export { AdventCalendarScreen as AdventCalendar } from '../../screens/AdventCalendar/AdventCalendarScreen';
export { EventAttendanceScreen as EventAttendance } from '../../screens/EventAttendance/EventAttendanceScreen';
export { RecapShareScreen as RecapShare } from '../../screens/Recap/card/RecapShareScreen';
export { RecapIntroScreen as RecapIntro } from '../../screens/Recap/intro/RecapIntroScreen';
export { RecapAnimationScreenWrapper as RecapAnimation } from '../../screens/Recap/race/RecapAnimationScreenWrapper';
export { RecapResultScreen as RecapResult } from '../../screens/Recap/result/RecapResultScreen';

export { games } from '../steps/calendar';
