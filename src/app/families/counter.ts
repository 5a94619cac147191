/** Foods that are taken from a counter, put together and eaten. */
export { LunchScoopScreen as LunchScoop } from '../../screens/Lunch/counter/LunchScoopScreen';
