/** What the seasons bring. */
export { AdventCalendarScreen as AdventCalendar } from '../../screens/AdventCalendar/AdventCalendarScreen';
export { EventAttendanceScreen as EventAttendance } from '../../screens/EventAttendance/EventAttendanceScreen';
