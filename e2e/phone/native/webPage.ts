/** As much of a web view as the game's own pages use: a canvas that keeps nothing, and pictures. */
import vm from 'node:vm';
import type { Point } from '../../../src/platform/contract.ts';
import type { Clock } from '../Clock.ts';
import type { Line } from './line.ts';

const SCRIPTS = /<script>([\s\S]*?)<\/script>/g;
const SIGNATURE = 'data:image/png;base64,iVBORw0KGgo=';

interface PageEvent {
  type: string;
}

export interface WebPage {
  run(code: string): void;
  /** Measured from the page's corner. */
  point(type: string, at: Point): void;
}

interface Options {
  clock: Clock;
  line: Line;
  html: string;
  /** To be run before the page, as the game would have it. */
  injected?: string;
  tell: (message: string) => void;
}

/** Draws nothing, whatever is asked of it. */
const createPen = () =>
  new Proxy<{ [name: string]: unknown }>(
    {},
    { get: (own, name) => own[String(name)] ?? (() => {}) },
  );

export const openWebPage = ({ clock, line, html, injected, tell }: Options): WebPage => {
  const listeners: { type: string; listener: (event: PageEvent) => void }[] = [];
  const addEventListener = (type: string, listener: (event: PageEvent) => void) =>
    listeners.push({ type, listener });
  const dispatchEvent = (event: PageEvent) => {
    for (const { type, listener } of listeners) if (type === event.type) listener(event);
  };
  const pen = createPen();
  const canvas = {
    style: {},
    addEventListener,
    getContext: () => pen,
    getBoundingClientRect: () => ({ left: 0, top: 0 }),
    setPointerCapture() {},
    toDataURL: () => SIGNATURE,
  };
  class Image {
    onload = () => {};
    set src(address: string) {
      line.picture(address).then(() => clock.run(this.onload), clock.fail);
    }
  }
  class MessageEvent {
    readonly data: string;
    constructor(
      readonly type: string,
      { data }: { data: string },
    ) {
      this.data = data;
    }
  }
  const world: { window?: object } = {
    document: { querySelector: (name: string) => (name === 'canvas' ? canvas : { style: {} }) },
    ReactNativeWebView: { postMessage: (text: string) => clock.after(1, () => tell(text)) },
    addEventListener,
    dispatchEvent,
    Image,
    MessageEvent,
  } as object;
  world.window = vm.createContext(world);
  const run = (code: string) => clock.run(() => vm.runInContext(code, world));

  for (const [, code = ''] of html.matchAll(SCRIPTS)) run(code);
  // On Android it may come too late for the page's own scripts. Here it always does.
  if (injected) run(injected);

  return {
    run,
    point(type, { x, y }) {
      const finger = { pointerId: 1, pointerType: 'touch', button: 0, preventDefault() {} };
      clock.run(() => dispatchEvent({ type, clientX: x, clientY: y, ...finger } as PageEvent));
    },
  };
};
