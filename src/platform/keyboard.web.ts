import type * as Contract from './contract';
import { SCREEN_HEIGHT, toStage } from './stage';

const isField = (target: EventTarget | null) =>
  target instanceof Element && target.matches('input, textarea');

/** A press on the button beside a field takes the focus, but belongs to the typing. */
const isBeside = (field: EventTarget | null, other: EventTarget | null) =>
  field instanceof Element &&
  other instanceof Element &&
  field.parentElement?.contains(other) === true;

/** A touch keyboard shrinks the visible part of the window; a desktop has none. */
const topEdge = () => {
  const visible = window.visualViewport;
  const bottom = visible ? visible.offsetTop + visible.height : window.innerHeight;
  return Math.min(SCREEN_HEIGHT, toStage(0, bottom).y);
};

export const Keyboard: Contract.Keyboard = {
  onShow(listener) {
    const onFocus = (event: FocusEvent) => isField(event.target) && listener(topEdge());
    const onResize = () => isField(document.activeElement) && listener(topEdge());
    window.addEventListener('focusin', onFocus);
    window.visualViewport?.addEventListener('resize', onResize);
    return () => {
      window.removeEventListener('focusin', onFocus);
      window.visualViewport?.removeEventListener('resize', onResize);
    };
  },
  onHide(listener) {
    const onBlur = ({ target, relatedTarget }: FocusEvent) => {
      if (isField(target) && !isField(relatedTarget) && !isBeside(target, relatedTarget))
        listener();
    };
    window.addEventListener('focusout', onBlur);
    return () => window.removeEventListener('focusout', onBlur);
  },
  dismiss() {
    if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
  },
};
