/** As much of a web view as the game's own pages use: a canvas that keeps nothing. */
import vm from 'node:vm';
import type { Point } from '../../../src/platform/contract.ts';
import type { Clock } from '../Clock.ts';

const SCRIPTS = /<script>([\s\S]*?)<\/script>/g;
const SIGNATURE = 'data:image/png;base64,iVBORw0KGgo=';

interface PageEvent {
  type: string;
}

export interface WebPage {
  /** Measured from the page's corner. */
  point(type: string, at: Point): void;
}

interface Options {
  clock: Clock;
  html: string;
  /** To be run before the page, as the game would have it. */
  injected?: string;
  tell: (message: string) => void;
}

/** Draws nothing, whatever is asked of it. */
const PEN = new Proxy({}, { get: () => () => {} });

export const openWebPage = ({ clock, html, injected, tell }: Options): WebPage => {
  const listeners: { type: string; listener: (event: PageEvent) => void }[] = [];
  const addEventListener = (type: string, listener: (event: PageEvent) => void) =>
    listeners.push({ type, listener });
  const dispatchEvent = (event: PageEvent) => {
    for (const { type, listener } of listeners) if (type === event.type) listener(event);
  };
  const canvas = {
    style: {},
    addEventListener,
    getContext: () => PEN,
    getBoundingClientRect: () => ({ left: 0, top: 0 }),
    setPointerCapture() {},
    toDataURL: () => SIGNATURE,
  };
  const world: { window?: object } = {
    document: { querySelector: (name: string) => (name === 'canvas' ? canvas : { style: {} }) },
    ReactNativeWebView: { postMessage: (text: string) => clock.after(1, () => tell(text)) },
    addEventListener,
  } as object;
  world.window = vm.createContext(world);
  const run = (code: string) => clock.run(() => vm.runInContext(code, world));

  for (const [, code = ''] of html.matchAll(SCRIPTS)) run(code);
  // On Android it may come too late for the page's own scripts. Here it always does.
  if (injected) run(injected);

  return {
    point(type, { x, y }) {
      const finger = { pointerId: 1, pointerType: 'touch', button: 0, preventDefault() {} };
      clock.run(() => dispatchEvent({ type, clientX: x, clientY: y, ...finger } as PageEvent));
    },
  };
};
