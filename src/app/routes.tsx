import type { ComponentType } from 'react';
import { type RouteName, type RouteParameters, registerRoute } from '../kit/navigation';
import { ComponentEntityExampleScreen } from '../screens/ComponentEntityExample/ComponentEntityExampleScreen';
import { GemDrawScreen } from '../screens/GemDraw/GemDrawScreen';
import { GlacetteEatingScreen } from '../screens/GlacetteEating/GlacetteEatingScreen';
import { EatingScreen } from '../screens/GlacetteEating/older/EatingScreen';
import { HomeScreen } from '../screens/Home/HomeScreen';
import { InappPurchaseScreen } from '../screens/InappPurchase/InappPurchaseScreen';
import { InquiryScreen } from '../screens/Inquiry/InquiryScreen';
import { KitchenScreen } from '../screens/Kitchen/KitchenScreen';
import { SettingsScreen } from '../screens/Settings/SettingsScreen';
import { ShopScreen } from '../screens/Shop/ShopScreen';
import { SugarScreen } from '../screens/Sugar/SugarScreen';

export interface Route {
  name: RouteName & keyof RouteParameters;
  screen: ComponentType;
  /** Whether a swipe from the edge goes back. It does unless a row says no. */
  gestureEnabled?: boolean;
  /** "fade" unless a row says otherwise. */
  animation?: 'fade' | 'fade_from_bottom' | 'none';
  /** In ms. */
  animationDuration?: number;
}

/** Every screen that can be opened from Home. Add yours where it stands in `RouteName`. */
export const routes: readonly Route[] = [
  { name: 'Home', screen: HomeScreen },
  { name: 'Kitchen', screen: KitchenScreen, gestureEnabled: false },
  { name: 'Sugar', screen: SugarScreen, gestureEnabled: false },
  { name: 'Setting', screen: SettingsScreen },
  { name: 'Shop', screen: ShopScreen },
  { name: 'Eating', screen: EatingScreen, gestureEnabled: false },
  { name: 'GlacetteEating', screen: GlacetteEatingScreen, gestureEnabled: false },
  { name: 'Inquiry', screen: InquiryScreen },
  { name: 'InappPurchase', screen: InappPurchaseScreen },
  { name: 'GemDraw', screen: GemDrawScreen },
  {
    name: 'ComponentEntityExample',
    screen: ComponentEntityExampleScreen,
    gestureEnabled: false,
  },
];

for (const { name, animation, animationDuration } of routes) {
  registerRoute(name, { animation, duration: animationDuration });
}
