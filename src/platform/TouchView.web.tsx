import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { View, type ViewStyle } from 'react-native';
import { addTouchView, closeTaker } from './browserTouches';
import type * as Contract from './contract';
import { useTaker } from './useTaker';

/** Inside a list, the browser would else take the touch away to scroll it. */
const noScroll = { touchAction: 'none' } as ViewStyle;

export const TouchView = ({
  ref,
  style,
  onTouchStart,
  onTouchMove,
  onTouchEnd,
  slideOn = false,
  ...props
}: Contract.TouchViewProps) => {
  const own = useRef<View>(null);
  useImperativeHandle<View | null, View | null>(ref, () => own.current, []);
  const taker = useTaker({ onTouchStart, onTouchMove, onTouchEnd });

  useLayoutEffect(
    () => addTouchView(own.current as unknown as Element, taker, slideOn),
    [taker, slideOn],
  );
  useLayoutEffect(() => () => closeTaker(taker), [taker]);

  return <View {...props} ref={own} style={[noScroll, style]} />;
};
