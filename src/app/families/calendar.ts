/** What the seasons bring. */
export { AdventCalendarScreen as AdventCalendar } from '../../screens/AdventCalendar/AdventCalendarScreen';
