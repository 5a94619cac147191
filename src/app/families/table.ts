/** Foods that are bought, ordered or put together, and eaten at a table. */
import '../../assets/lists/table';

export { ConvenienceCheckoutScreen as ConvenienceCheckout } from '../../screens/ConvenienceCheckout/ConvenienceCheckoutScreen';
export { ConvenienceEatingScreen as ConvenienceEating } from '../../screens/ConvenienceEating/ConvenienceEatingScreen';
export { ConvenienceStandScreen as ConvenienceStand } from '../../screens/ConvenienceStand/ConvenienceStandScreen';
export { DeliveryScreen as Delivery } from '../../screens/Delivery/DeliveryScreen';
export { DeliveryOrderScreen as DeliveryOrder } from '../../screens/DeliveryOrder/DeliveryOrderScreen';
export { GrillEatingScreen as GrillEating } from '../../screens/Grill/eating/GrillEatingScreen';
export { GrillFireRevampScreen as GrillFireRevamp } from '../../screens/Grill/fire/GrillFireRevampScreen';
export { GrillMergedFoodBBQScreen as GrillMergedFoodBBQ } from '../../screens/Grill/fire/GrillMergedFoodBBQScreen';
export { GrillMatchScreen as GrillMatch } from '../../screens/Grill/match/GrillMatchScreen';
export { GrillResultScreen as GrillResult } from '../../screens/Grill/result/GrillResultScreen';
export { GrillScoopScreen as GrillScoop } from '../../screens/Grill/skewering/GrillScoopScreen';
export { HotSpringLobbyScreen as HotSpringLobby } from '../../screens/HotSpring/lobby/HotSpringLobbyScreen';
export { HotSpringLoadingScreen as HotSpringLoading } from '../../screens/HotSpring/ride/HotSpringLoadingScreen';
export { HotSpringScreen as HotSpring } from '../../screens/HotSpring/spa/HotSpringScreen';
export { LunchScoopScreen as LunchScoop } from '../../screens/Lunch/counter/LunchScoopScreen';
export { LunchBeverageScreen as LunchBeverage } from '../../screens/Lunch/drinks/LunchBeverageScreen';
export { LunchDispenserScreen as LunchDispenser } from '../../screens/Lunch/drinks/LunchDispenserScreen';
export { LunchEatingScreen as LunchEating } from '../../screens/Lunch/eating/LunchEatingScreen';
export { LunchResultScreen as LunchResult } from '../../screens/Lunch/result/LunchResultScreen';
export { MiniMartCheckoutScreen as MiniMartCheckout } from '../../screens/MiniMart/checkout/MiniMartCheckoutScreen';
export { MiniMartEatingScreen as MiniMartEating } from '../../screens/MiniMart/eating/MiniMartEatingScreen';
export { MiniMartResultScreen as MiniMartResult } from '../../screens/MiniMart/result/MiniMartResultScreen';
export { MiniMartStandScreen as MiniMartStand } from '../../screens/MiniMart/stand/MiniMartStandScreen';
export { ParfaitDecoScreen as ParfaitDeco } from '../../screens/Parfait/Deco/ParfaitDecoScreen';
export { ParfaitEatingScreen as ParfaitEating } from '../../screens/Parfait/eating/ParfaitEatingScreen';
export { ParfaitIcecreamScreen as ParfaitIcecream } from '../../screens/Parfait/Icecream/ParfaitIcecreamScreen';
export { ParfaitResultScreen as ParfaitResult } from '../../screens/Parfait/result/ParfaitResultScreen';
export { ParfaitStackScreen as ParfaitStack } from '../../screens/Parfait/Stack/ParfaitStackScreen';
export { ParfaitWhippedCreamScreen as ParfaitWhippedCream } from '../../screens/Parfait/WhippedCream/ParfaitWhippedCreamScreen';

export { games } from '../steps/table';
