import { registerRoute } from '../kit/navigation';
import { Line } from '../platform/line';
import { GoodbyeScreen } from '../screens/Goodbye/GoodbyeScreen';
import { HomeScreen } from '../screens/Home/HomeScreen';
import { family, type Route } from './family';

const skewer = family(() => import('./families/skewer'));
const shops = family(() => import('./families/shops'));
const table = family(() => import('./families/table'));
const market = family(() => import('./families/market'));
const calendar = family(() => import('./families/calendar'));
const arcade = family(() => import('./families/arcade'));

/** `import()` would leave a file of its own in players' builds, which have none of this. */
const toolRoutes = process.env.EXPO_PUBLIC_TOOLS
  ? (require('./development/toolRoutes') as typeof import('./development/toolRoutes')).toolRoutes
  : [];

/** Every screen that can be opened from Home. */
export const routes: readonly Route[] = [
  { name: 'Home', getScreen: () => HomeScreen },
  // Without code to fetch: whoever wants to leave may have no line.
  { name: 'Goodbye', getScreen: () => GoodbyeScreen },
  skewer('Kitchen', { gestureEnabled: false }),
  skewer('Sugar', { gestureEnabled: false }),
  shops('Setting'),
  shops('Shop'),
  skewer('GlacetteEating', { gestureEnabled: false }),
  arcade('TycoonGame', { gestureEnabled: false }),
  arcade('TycoonGameReward', { gestureEnabled: false }),
  arcade('FanSignGameIntro', { gestureEnabled: false, animation: 'fade_from_bottom' }),
  arcade('FanSignGamePlay', { gestureEnabled: false, animation: 'fade_from_bottom' }),
  arcade('FanSignGameResult', { gestureEnabled: false, animation: 'fade_from_bottom' }),
  shops('Inquiry'),
  skewer('CollabEntering', { gestureEnabled: false }),
  skewer('CollabKitchen', { gestureEnabled: false }),
  skewer('CollabSugar', { gestureEnabled: false }),
  skewer('CollabEating', { gestureEnabled: false }),
  skewer('CollabResult', { gestureEnabled: false }),
  shops('InappPurchase'),
  shops('GemDraw'),
  arcade('MoleGame', { gestureEnabled: false, animation: 'fade_from_bottom' }),
  arcade('MoleGamePoppingTime', { gestureEnabled: false, animation: 'fade_from_bottom' }),
  arcade('MoleGameResult', { gestureEnabled: false, animation: 'fade_from_bottom' }),
  arcade('CategorizeGame', { gestureEnabled: false, animation: 'fade_from_bottom' }),
  arcade('CategorizeGameResult', { gestureEnabled: false, animation: 'fade_from_bottom' }),
  arcade('CatchPhotoGameLoading', { gestureEnabled: false, animation: 'fade' }),
  arcade('CatchPhotoGame', { gestureEnabled: false, animation: 'none' }),
  arcade('CatchPhotoGameResult', { gestureEnabled: false, animation: 'fade' }),
  table('GrillFireRevamp', { gestureEnabled: false, animation: 'fade' }),
  table('GrillMergedFoodBBQ', { gestureEnabled: false, animation: 'fade' }),
  table('GrillEating', { gestureEnabled: false, animation: 'fade' }),
  table('GrillResult', { gestureEnabled: false, animation: 'fade' }),
  calendar('RecapIntro', { gestureEnabled: false }),
  calendar('RecapAnimation', { gestureEnabled: false }),
  calendar('RecapResult', { gestureEnabled: false }),
  calendar('RecapShare', { gestureEnabled: false }),
  arcade('Puzzle', { gestureEnabled: false, animation: 'fade' }),
  arcade('PuzzleEating', { gestureEnabled: false, animation: 'fade' }),
  arcade('PuzzleResult', { gestureEnabled: false, animation: 'fade', animationDuration: 1000 }),
  calendar('AdventCalendar', { gestureEnabled: false, animation: 'fade_from_bottom' }),
  table('DeliveryOrder', { liesOverHome: true, animation: 'none' }),
  table('Delivery', { gestureEnabled: false }),
  calendar('EventAttendance', { gestureEnabled: false }),
  table('ConvenienceStand', { gestureEnabled: false, animation: 'fade_from_bottom' }),
  table('ConvenienceCheckout', { gestureEnabled: false, animation: 'fade_from_bottom' }),
  table('ConvenienceEating', { gestureEnabled: false, animation: 'fade_from_bottom' }),
  table('LunchEating', { gestureEnabled: false }),
  table('HotSpringLobby', { gestureEnabled: false, animation: 'fade_from_bottom' }),
  table('HotSpringLoading', { gestureEnabled: false, animation: 'fade' }),
  table('HotSpring', { gestureEnabled: false, animation: 'fade_from_bottom' }),
  market('ChristmasStand', { gestureEnabled: false, animation: 'fade_from_bottom' }),
  market('ChristmasPackage', { gestureEnabled: false, animation: 'fade_from_bottom' }),
  market('ChristmasEating', { gestureEnabled: false, animation: 'fade_from_bottom' }),
  market('ChristmasResult', { gestureEnabled: false, animationDuration: 600 }),
  table('LunchScoop', { gestureEnabled: false }),
  table('LunchResult', { gestureEnabled: false }),
  table('LunchBeverage', { gestureEnabled: false }),
  table('LunchDispenser', { gestureEnabled: false }),
  table('GrillScoop', { gestureEnabled: false, animation: 'fade' }),
  table('GrillMatch', { gestureEnabled: false, animation: 'fade' }),
  table('ParfaitStack', { gestureEnabled: false }),
  table('ParfaitWhippedCream', { gestureEnabled: false, animation: 'fade' }),
  table('ParfaitEating', { gestureEnabled: false, animation: 'fade' }),
  table('ParfaitResult', { gestureEnabled: false, animation: 'fade' }),
  table('ParfaitDeco', { gestureEnabled: false, animation: 'none' }),
  table('ParfaitIcecream', { gestureEnabled: false, animation: 'none' }),
  table('MiniMartStand', { gestureEnabled: false, animation: 'fade' }),
  table('MiniMartCheckout', { gestureEnabled: false, animation: 'fade_from_bottom' }),
  table('MiniMartEating', { gestureEnabled: false, animation: 'fade' }),
  table('MiniMartResult', { gestureEnabled: false, animation: 'fade' }),
  ...toolRoutes,
];

for (const { name, animation, animationDuration, load, liesOverHome } of routes) {
  registerRoute(name, { animation, duration: animationDuration, load, liesOverHome });
}

/** One after the other, so that a press for one of them has the line nearly for itself. */
export const loadAllScreens = () =>
  Line.later('code', async (signal) => {
    for (const { load } of routes) {
      await load?.();
      // Phones' signals can't throw by themselves.
      if (signal.aborted) throw new Error('The line is needed');
    }
  });
