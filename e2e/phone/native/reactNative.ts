/** What React Native and the libraries around it find on the phone, by the names they ask for. */
import type { Size } from '../../../src/platform/contract.ts';
import type { Clock } from '../Clock.ts';
import type { Views } from '../screen/views.ts';
import { createAnimations } from './animations.ts';
import { BUNDLER } from './line.ts';
import { quiet } from './quiet.ts';

/** Pixels to a point. */
const DENSITY = 2.75;
export const INSETS = { top: 0, right: 0, bottom: 0, left: 0 };

type Tell = (error: null, values?: unknown) => void;

const createStore = () => {
  const store = new Map<string, string>();
  return {
    getAllKeys: (tell: Tell) => tell(null, [...store.keys()]),
    multiGet: (keys: string[], tell: Tell) =>
      tell(
        null,
        keys.map((key) => [key, store.get(key) ?? null]),
      ),
    multiSet(pairs: [string, string][], tell: Tell) {
      for (const [key, value] of pairs) store.set(key, value);
      tell(null);
    },
    multiRemove(keys: string[], tell: Tell) {
      for (const key of keys) store.delete(key);
      tell(null);
    },
  };
};

export const createModules = (window: Size, clock: Clock, views: Views) => {
  const pixels = {
    width: window.width * DENSITY,
    height: window.height * DENSITY,
    scale: DENSITY,
    fontScale: 1,
  };
  const frame = { x: 0, y: 0, ...window };
  const { measure, measureInWindow, getBoundingClientRect, setNativeProps } = views.manager;

  const all: { [name: string]: object } = {
    AccessibilityInfo: {},
    Appearance: { getColorScheme: () => 'light' },
    AppState: { getConstants: () => ({ initialAppState: 'active' }) },
    DeviceEventManager: {},
    DeviceInfo: {
      getConstants: () => ({
        Dimensions: { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
      }),
    },
    ExceptionsManager: { reportException: clock.fail },
    I18nManager: { getConstants: () => ({ isRTL: false, localeIdentifier: 'en-US' }) },
    ImageLoader: {},
    IntentAndroid: { getInitialURL: async () => null },
    KeyboardObserver: {},
    NativeAnimatedModule: createAnimations(clock, views),
    NativeDOMCxx: { measure, measureInWindow, getBoundingClientRect, setNativeProps },
    NativeMicrotasksCxx: {
      queueMicrotask: (callback: () => void) => queueMicrotask(() => clock.run(callback)),
    },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (callback: (deadline: object) => void) =>
        clock.after(20, () => callback({ didTimeout: false, timeRemaining: () => 10 })),
      cancelIdleCallback: clock.cancel,
    },
    PlatformConstants: {
      getConstants: () => ({
        reactNativeVersion: { major: 0, minor: 86, patch: 3 },
        Version: 36,
      }),
    },
    RNCAsyncStorage: createStore(),
    RNCWebViewModule: {},
    RNCSafeAreaContext: {
      getConstants: () => ({ initialWindowMetrics: { insets: INSETS, frame } }),
    },
    SourceCode: { getConstants: () => ({ scriptURL: `${BUNDLER}/index.bundle` }) },
    StatusBarManager: { getConstants: () => ({ HEIGHT: 0 }) },
    UIManager: { getConstants: () => ({}) },
  };
  const modules = Object.fromEntries(
    Object.entries(all).map(([name, module]) => [name, quiet(module)]),
  );
  // With nothing to say here, each is as React Native's script has it.
  return { ...modules, NativeReactNativeFeatureFlagsCxx: {} };
};
