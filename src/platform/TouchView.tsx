import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type * as Contract from './contract';
import { addTouchView, closeTaker, offerTouches } from './phoneTouches';
import { useTaker } from './useTaker';

/** Says which touches it wants; the stage follows them. */
export const TouchView = ({
  ref,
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
    () => (own.current ? addTouchView(own.current, taker, slideOn) : undefined),
    [taker, slideOn],
  );
  useLayoutEffect(() => () => closeTaker(taker), [taker]);

  return (
    <View
      {...props}
      ref={own}
      // Asked only when no button inside wants the touch, but never about a second finger.
      onStartShouldSetResponder={(event) => offerTouches(event, taker)}
      onResponderTerminationRequest={() => false}
    />
  );
};
