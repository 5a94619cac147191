/** Foods that are bought, ordered or put together, and eaten at a table. */
export { BasicEatingScreen as BasicEating } from '../../screens/BasicEating/BasicEatingScreen';
