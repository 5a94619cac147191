import { type Ref, useImperativeHandle, useRef } from 'react';
import { Animated, StyleSheet, type View } from 'react-native';
import type { ViewHandle } from '../../../engine/GameObject';
import { timing } from '../../../kit/animate';
import { useAnimatedValue } from '../../../kit/hooks/useAnimatedValue';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';
import { PlacedView, Views } from '../../../platform/views';
import { DESK } from '../desk';
import { UserPetCmp } from './UserPetCmp';

export interface PetAreaHandle extends ViewHandle {
  showEnterAnim: () => void;
}

const BEHIND_DESK = 0;
const ON_DESK = 1;
const IN_HAND = 2;

/** The pet, which rises from behind the desk and then stands on it. */
export const PetAreaCmp = ({ ref }: { ref?: Ref<PetAreaHandle> }) => {
  const container = useRef<View>(null);
  const lowered = useAnimatedValue(0.2 * SCREEN_HEIGHT);
  const layer = (zIndex: number) => Views.place(container.current, { zIndex });

  useImperativeHandle(ref, () => ({
    get containerRef() {
      return container.current;
    },
    showEnterAnim: () =>
      timing(lowered, { toValue: 0, duration: 1000 }).start(() => layer(ON_DESK)),
  }));

  return (
    <PlacedView ref={container} at={{ ...DESK, zIndex: BEHIND_DESK }} pointerEvents="box-none">
      <Animated.View
        pointerEvents="box-none"
        style={[StyleSheet.absoluteFill, { transform: [{ translateY: lowered }] }]}
      >
        <UserPetCmp
          petLeftPosition={SCREEN_WIDTH / 2 + 0.04 * SCREEN_HEIGHT}
          sizeRatio={0.9}
          onPickedUp={() => layer(IN_HAND)}
          onPickedDown={() => layer(ON_DESK)}
        />
      </Animated.View>
    </PlacedView>
  );
};
