import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type * as Contract from './contract';
import { toStage } from './stage';

/** Which view owns a touch, by pointer. */
const owners = new Map<number, HTMLElement>();

const at = (event: PointerEvent) => toStage(event.pageX, event.pageY);

export const TouchView = ({
  ref,
  style,
  onTouchStart,
  onTouchMove,
  onTouchEnd,
  slideOn,
  ...props
}: Contract.TouchViewProps) => {
  const own = useRef<View>(null);
  useImperativeHandle<View | null, View | null>(ref, () => own.current, []);
  const handlers = useRef({ onTouchStart, onTouchMove, onTouchEnd });
  handlers.current = { onTouchStart, onTouchMove, onTouchEnd };

  useEffect(() => {
    const element = own.current as unknown as HTMLElement;
    let last: Contract.Point = { x: 0, y: 0 };

    const start = (event: PointerEvent) => {
      if (owners.has(event.pointerId) || event.button > 0) return;
      last = at(event);
      if (handlers.current.onTouchStart?.(last) === false) return;
      owners.set(event.pointerId, element);
      window.addEventListener('pointermove', move);
      window.addEventListener('pointerup', end);
      window.addEventListener('pointercancel', end);
    };
    const move = (event: PointerEvent) => {
      if (owners.get(event.pointerId) !== element) return;
      last = at(event);
      handlers.current.onTouchMove?.(last);
    };
    const release = (id: number, cancelled: boolean) => {
      owners.delete(id);
      window.removeEventListener('pointermove', move);
      window.removeEventListener('pointerup', end);
      window.removeEventListener('pointercancel', end);
      handlers.current.onTouchEnd?.(last, cancelled);
    };
    const end = (event: PointerEvent) => {
      if (owners.get(event.pointerId) !== element) return;
      if (event.type === 'pointerup') last = at(event);
      release(event.pointerId, event.type !== 'pointerup');
    };

    element.addEventListener('pointerdown', start);
    return () => {
      element.removeEventListener('pointerdown', start);
      for (const [id, owner] of owners) if (owner === element) release(id, true);
    };
  }, []);

  return <View {...props} ref={own} style={[style, noScroll]} />;
};

/** Else the browser takes the touch away to scroll the page. */
const noScroll = { touchAction: 'none' } as object;
