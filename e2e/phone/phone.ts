/** A phone without a phone: the game's script in Node, with a stand-in for the native side. */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import vm from 'node:vm';
import type { Size } from '../../src/platform/contract.ts';
import { Clock } from './Clock.ts';
import { createExpo } from './native/expo.ts';
import { createLine } from './native/line.ts';
import { createNativeViews } from './native/nativeViews.ts';
import { createModules } from './native/reactNative.ts';
import { layOut } from './screen/layout.ts';
import { boxOf } from './screen/places.ts';
import { propsOf, Views } from './screen/views.ts';

/** The script that Android phones get, as text. */
const FOLDER = join(import.meta.dirname, '../../dist/phone/_expo/static/js/android');

/** The script's dates follow the phone's clock. */
const DATE = `{
  const RealDate = Date;
  globalThis.Date = class Date extends RealDate {
    constructor(...parts) { super(...(parts.length > 0 ? parts : [phoneTime()])); }
    static now() { return phoneTime(); }
  };
}`;

type Callable = { [method: string]: (...values: unknown[]) => void };

export type Phone = ReturnType<typeof openPhone>;

export const openPhone = (server: string, window: Size) => {
  const clock = new Clock();
  /** What the native side calls in the script. */
  const callable = new Map<string, () => Callable>();
  const call = (name: string, method: string, ...values: unknown[]) =>
    clock.run(() =>
      callable
        .get(name)?.()
        [method]?.(...values),
    );
  const line = createLine(server, clock);

  const views = new Views({
    onChange: () => clock.after(0, update),
    // React Native knows no animation that the display side plays.
    boxOf: (view) => {
      update();
      return boxOf(view, propsOf);
    },
  });
  const nativeViews = createNativeViews({ clock, line, views, window, call });
  const update = () => {
    if (!views.layoutIsStale) return;
    views.layoutIsStale = false;
    const laidOut = layOut(views.roots, window);
    // React is never called while it calls.
    clock.after(0, () => nativeViews.update(laidOut));
  };

  const { expo, heard, splash } = createExpo(clock, line);
  const modules: { [name: string]: object } = createModules(window, clock, views);

  type Callback = (...values: unknown[]) => void;
  const timer = (callback: Callback, ms: number, ...values: unknown[]) =>
    clock.after(ms, () => callback(...values));
  const repeated = (callback: Callback, ms: number, ...values: unknown[]) =>
    clock.after(ms, () => callback(...values), ms);

  // Nothing else is there: what only a browser or Node has is missed here as on a phone.
  const world = vm.createContext({
    // Or React Native would bring promises of its own, whose troubles nobody hears of.
    HermesInternal: { hasPromise: () => true },
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, make: () => Callable) => callable.set(name, make),
    // For views that don't describe themselves, such as the one that masks.
    RN$LegacyInterop_UIManager_getConstants: () => ({ RNCMaskedView: { NativeProps: {} } }),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
    __nativeComponentRegistry__hasComponent: () => true,
    __turboModuleProxy: (name: string) => modules[name] ?? null,
    nativeModuleProxy: modules,
    nativeFabricUIManager: views.manager,
    nativePerformanceNow: () => clock.now,
    // A warning may be all that is heard of an error.
    nativeLoggingHook: (text: string, level: number) => level > 1 && clock.errors.push(text),
    expo,
    phoneTime: () => clock.now,
    setTimeout: timer,
    clearTimeout: clock.cancel,
    setInterval: repeated,
    clearInterval: clock.cancel,
    requestAnimationFrame: clock.nextFrame,
    cancelAnimationFrame: clock.cancel,
    TextEncoder,
  });
  world.global = world;
  vm.runInContext(DATE, world);
  const [script = ''] = readdirSync(FOLDER);
  vm.runInContext(readFileSync(join(FOLDER, script), 'utf8'), world, { filename: 'game.js' });
  clock.run(() => world.RN$AppRegistry.runApplication('main', { rootTag: 1, initialProps: {} }));
  return { clock, views, window, heard, splash, update };
};
