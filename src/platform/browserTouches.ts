import './browserPresses';
import type { Off } from './contract';
import { toStage } from './stage';
import { type Taker, touches } from './Touches';

const views = new Map<Element, { taker: Taker; slideOn: boolean }>();

/** What takes presses by itself. */
const BUTTON = '[tabindex="0"], input, textarea, iframe';

const viewAround = (element: Element | null): Element | null => {
  let view = element;
  while (view && !views.has(view)) view = view.parentElement;
  return view;
};

/** The touch views at a place from top to bottom, down to the first thing that covers the others. */
const viewsAt = ({ clientX, clientY }: PointerEvent) => {
  const found = new Set<Element>();
  for (const element of document.elementsFromPoint(clientX, clientY)) {
    const view = viewAround(element);
    const button = element.closest(BUTTON);
    if (!view || (button && view !== button && view.contains(button))) break;
    found.add(view);
  }
  return [...found].flatMap((view) => views.get(view) ?? []);
};

/** A finger that rests on a picture would open its menu, and lose its hold. */
const refuseMenu = (event: MouseEvent) => {
  if (event.target instanceof Element && event.target.matches('input, textarea')) return;
  event.preventDefault();
  event.stopImmediatePropagation();
};

const at = ({ pageX, pageY }: PointerEvent) => toStage(pageX, pageY);

/** What the browser does with a touch on any page, it must not do with one that a view has taken. */
const keep = (target: Element) => {
  const kept = new AbortController();
  const { signal } = kept;
  const prevent = (event: Event) => event.preventDefault();
  const end = (event: Event) => {
    // After a tap the browser clicks whatever lies there by then: a view that closes when its touch
    // ends would press what was beneath it.
    prevent(event);
    if ((event as TouchEvent).targetTouches.length === 0) kept.abort();
  };
  // A quick throw would scroll, and the next press would be lost on stopping that.
  target.addEventListener('touchmove', prevent, { signal, passive: false });
  target.addEventListener('touchend', end, { signal });
  target.addEventListener('touchcancel', end, { signal });
};

const begin = (event: PointerEvent) => {
  if (event.button !== 0 || !(event.target instanceof Element)) return;
  const order = viewsAt(event).map(({ taker }) => taker);
  if (order.length === 0 && event.target.closest(BUTTON)) return;
  const isTaken = touches.begin(event.pointerId, at(event), order);
  if (!isTaken) return;
  // Else an embedded page would swallow the moves above it.
  event.target.setPointerCapture(event.pointerId);
  keep(event.target);
};

const slideOnto = (event: PointerEvent) => {
  const [top] = viewsAt(event);
  return top?.slideOn ? [top.taker] : [];
};

window.addEventListener('contextmenu', refuseMenu, true);
window.addEventListener('pointerdown', begin);
window.addEventListener('pointermove', (event) =>
  touches.move(event.pointerId, at(event), () => slideOnto(event)),
);
window.addEventListener('pointerup', (event) => touches.end(event.pointerId, at(event), false));
window.addEventListener('pointercancel', (event) => touches.end(event.pointerId, undefined, true));
window.addEventListener('blur', () => touches.cancel());

export const addTouchView = (element: Element, taker: Taker, slideOn: boolean): Off => {
  views.set(element, { taker, slideOn });
  return () => {
    views.delete(element);
  };
};

export const closeTaker = (taker: Taker) => touches.cancel(taker);

export const isTaken = ({ pointerId }: PointerEvent) => touches.isOwned(pointerId);
