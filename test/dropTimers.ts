import { setImmediate, setInterval, setTimeout } from 'node:timers';

const timers = new Set<NodeJS.Timeout>();

for (const [name, start] of Object.entries({ setTimeout, setInterval })) {
  const note = (...what: Parameters<typeof setTimeout>) => {
    const timer = start(...what);
    timers.add(timer);
    return timer;
  };
  Object.assign(globalThis, { [name]: note });
}

/**
 * Test files share their modules, so a timer that one leaves behind would go off in another: an ad
 * that was still loading there is suddenly ready here.
 */
export const dropTimers = async () => {
  // What has just been answered may set some more.
  await new Promise((resolve) => setImmediate(resolve));
  for (const timer of timers) clearTimeout(timer);
  timers.clear();
};
