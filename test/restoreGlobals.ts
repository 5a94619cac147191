import { vi } from 'vitest';

type Properties = { [key: PropertyKey]: PropertyDescriptor };

/** Functions and classes by their names. */
const globals = new Map<string, unknown>();
/** Of each class: what it knows itself, and what its objects have from it. */
const shared = new Map<object, Properties>();

/** From here on it is known what was there before the first test file. */
export const watchGlobals = () => {
  if (globals.size > 0) return;
  for (const name of Object.getOwnPropertyNames(globalThis)) {
    const value = Reflect.get(globalThis, name);
    if (typeof value !== 'function') continue;
    globals.set(name, value);
    for (const owner of [value, value.prototype]) {
      if (owner) shared.set(owner, Object.getOwnPropertyDescriptors(owner));
    }
  }
};

/** What one test file changes would be met by the next, which may run anywhere else on another machine. */
export const restoreGlobals = () => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
  for (const [name, value] of globals) {
    if (Reflect.get(globalThis, name) !== value) Reflect.set(globalThis, name, value);
  }
  for (const [owner, before] of shared) {
    const now: Properties = Object.getOwnPropertyDescriptors(owner);
    for (const key of Reflect.ownKeys({ ...now, ...before })) {
      const [is, was] = [now[key], before[key]];
      if (!was) Reflect.deleteProperty(owner, key);
      else if (is?.value !== was.value || is?.get !== was.get)
        Object.defineProperty(owner, key, was);
    }
  }
};
