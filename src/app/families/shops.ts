/** What is bought, drawn or set. */
import '../../assets/lists/shops';

export { GemDrawScreen as GemDraw } from '../../screens/GemDraw/GemDrawScreen';
export { InappPurchaseScreen as InappPurchase } from '../../screens/InappPurchase/InappPurchaseScreen';
export { InquiryScreen as Inquiry } from '../../screens/Inquiry/InquiryScreen';
export { SettingsScreen as Setting } from '../../screens/Settings/SettingsScreen';
export { ShopScreen as Shop } from '../../screens/Shop/ShopScreen';

export { games } from '../steps/shops';
