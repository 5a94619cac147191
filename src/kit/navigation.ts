import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContext,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { useContext, useEffect, useMemo, useRef } from 'react';

/**
 * What each screen is opened with. A feature adds its own beside its screen:
 *
 *     declare module '../../kit/navigation' {
 *       interface RouteParameters {
 *         Kitchen: { isInterstitialShown?: boolean } | undefined;
 *       }
 *     }
 *
 * In development builds React Navigation freezes these objects: change a copy.
 */
export interface RouteParameters {
  Home: { fromEating?: boolean; mukbangSource?: string } | undefined;
}

/** Every screen of the game, also those that are still to come. */
export type RouteName =
  | keyof RouteParameters
  | 'Kitchen'
  | 'Sugar'
  | 'Setting'
  | 'Shop'
  | 'Eating'
  | 'GlacetteEating'
  | 'TycoonGame'
  | 'TycoonGameReward'
  | 'Delivery'
  | 'ConvenienceStand'
  | 'ConvenienceCheckout'
  | 'ConvenienceEating'
  | 'FanArt'
  | 'FanSignGameIntro'
  | 'FanSignGamePlay'
  | 'FanSignGameResult'
  | 'MoleGame'
  | 'MoleGamePoppingTime'
  | 'MoleGameResult'
  | 'ChristmasStand'
  | 'ChristmasPackage'
  | 'ChristmasEating'
  | 'ChristmasResult'
  | 'AdventCalendar'
  | 'CategorizeGame'
  | 'CategorizeGameResult'
  | 'HotSpringLobby'
  | 'HotSpringLoading'
  | 'HotSpring'
  | 'Inquiry'
  | 'CollabEntering'
  | 'CollabKitchen'
  | 'CollabSugar'
  | 'CollabEating'
  | 'CollabResult'
  | 'LunchScoop'
  | 'LunchBeverage'
  | 'LunchDispenser'
  | 'LunchEating'
  | 'LunchResult'
  | 'ParfaitStack'
  | 'ParfaitWhippedCream'
  | 'ParfaitIcecream'
  | 'ParfaitDeco'
  | 'ParfaitEating'
  | 'ParfaitResult'
  | 'Puzzle'
  | 'PuzzleEating'
  | 'PuzzleResult'
  | 'InappPurchase'
  | 'GemDraw'
  | 'GrillScoop'
  | 'GrillMatch'
  | 'GrillFire'
  | 'GrillFireRevamp'
  | 'GrillEating'
  | 'GrillResult'
  | 'GrillMergedFoodBBQ'
  | 'RecapTmp'
  | 'RecapIntro'
  | 'RecapAnimation'
  | 'RecapResult'
  | 'RecapShare'
  | 'CatchPhotoGameLoading'
  | 'CatchPhotoGame'
  | 'CatchPhotoGameResult'
  | 'CampingTmp'
  | 'ComponentEntityExample'
  | 'BasicEating'
  | 'PlayGround'
  | 'MiniMartTmp'
  | 'MiniMartStand'
  | 'MiniMartCheckout'
  | 'MiniMartEating'
  | 'MiniMartResult';

/** Typed as soon as the screen exists; until then any record will do, since the way leads Home. */
type ParametersOf<Name extends RouteName> = Name extends keyof RouteParameters
  ? undefined extends RouteParameters[Name]
    ? [parameters?: RouteParameters[Name]]
    : [parameters: RouteParameters[Name]]
  : [parameters?: object];

const registered = new Set<string>();

export const registerRoutes = (names: readonly RouteName[]) => {
  for (const name of names) registered.add(name);
};

/** A control that leads to a screen which doesn't exist isn't drawn. */
export const hasRoute = (name: string): name is RouteName => registered.has(name);

export const navigationRef = createNavigationContainerRef<RouteParameters>();

/** The open screens from bottom to top. */
export const getNavigationStack = () => {
  const names: string[] = [];
  if (!navigationRef.isReady()) return names;
  let state: NavigationState | PartialState<NavigationState> | undefined =
    navigationRef.getRootState();
  while (state?.routes) {
    for (const route of state.routes) names.push(route.name);
    state = state.routes[state.index ?? 0]?.state;
  }
  return names;
};

/**
 * How a screen opens another one. Requests of a screen that has closed meanwhile are dropped, so
 * timers and late answers need no care; a request for a screen that doesn't exist leads Home.
 */
export const useGo = () => {
  const navigation = useContext(NavigationContext) ?? navigationRef;
  const open = useRef(true);
  useEffect(() => {
    open.current = true;
    return () => {
      open.current = false;
    };
  }, []);

  return useMemo(() => {
    const home = (parameters?: RouteParameters['Home']) => {
      if (open.current) navigation.dispatch(StackActions.popTo('Home', parameters));
    };
    return {
      home,
      /** Over this screen; back to it where it is open already. */
      to: <Name extends RouteName>(name: Name, ...[parameters]: ParametersOf<Name>) => {
        if (!hasRoute(name)) home();
        else if (open.current) {
          navigation.dispatch(CommonActions.navigate(name, parameters, { pop: true }));
        }
      },
      /** In place of this screen. */
      replace: <Name extends RouteName>(name: Name, ...[parameters]: ParametersOf<Name>) => {
        if (!hasRoute(name)) home();
        else if (open.current) navigation.dispatch(StackActions.replace(name, parameters));
      },
      back: () => {
        if (!open.current) return;
        if (navigation.canGoBack()) navigation.goBack();
        else home();
      },
    };
  }, [navigation]);
};
