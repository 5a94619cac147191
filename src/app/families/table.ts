/** Foods that are bought, ordered or put together, and eaten at a table. */
export { BasicEatingScreen as BasicEating } from '../../screens/BasicEating/BasicEatingScreen';
export { ConvenienceCheckoutScreen as ConvenienceCheckout } from '../../screens/ConvenienceCheckout/ConvenienceCheckoutScreen';
export { ConvenienceEatingScreen as ConvenienceEating } from '../../screens/ConvenienceEating/ConvenienceEatingScreen';
export { ConvenienceStandScreen as ConvenienceStand } from '../../screens/ConvenienceStand/ConvenienceStandScreen';
export { DeliveryScreen as Delivery } from '../../screens/Delivery/DeliveryScreen';
export { DeliveryOrderScreen as DeliveryOrder } from '../../screens/DeliveryOrder/DeliveryOrderScreen';
export { GrillFireRevampScreen as GrillFireRevamp } from '../../screens/Grill/fire/GrillFireRevampScreen';
export { GrillMatchScreen as GrillMatch } from '../../screens/Grill/match/GrillMatchScreen';
export { GrillScoopScreen as GrillScoop } from '../../screens/Grill/skewering/GrillScoopScreen';
export { HotSpringLobbyScreen as HotSpringLobby } from '../../screens/HotSpring/lobby/HotSpringLobbyScreen';
export { HotSpringLoadingScreen as HotSpringLoading } from '../../screens/HotSpring/ride/HotSpringLoadingScreen';
export { HotSpringScreen as HotSpring } from '../../screens/HotSpring/spa/HotSpringScreen';
export { LunchScoopScreen as LunchScoop } from '../../screens/Lunch/counter/LunchScoopScreen';
export { LunchBeverageScreen as LunchBeverage } from '../../screens/Lunch/drinks/LunchBeverageScreen';
export { LunchDispenserScreen as LunchDispenser } from '../../screens/Lunch/drinks/LunchDispenserScreen';
export { LunchEatingScreen as LunchEating } from '../../screens/Lunch/eating/LunchEatingScreen';
export { LunchResultScreen as LunchResult } from '../../screens/Lunch/result/LunchResultScreen';
