import * as node from 'node:timers';

const timers = new Set<NodeJS.Timeout>();

for (const name of ['setTimeout', 'setInterval'] as const) {
  const start = (run: () => void, ms?: number, ...args: []) => {
    const timer = node[name](run, ms, ...args);
    timers.add(timer);
    return timer;
  };
  Object.assign(globalThis, { [name]: start });
}

/**
 * Test files share their modules, so a timer that one leaves behind would go off in another: an ad
 * that was still loading there is suddenly ready here.
 */
export const dropTimers = async () => {
  // What has just been answered may set some more.
  await new Promise((resolve) => node.setImmediate(resolve));
  for (const timer of timers) clearTimeout(timer);
  timers.clear();
};
