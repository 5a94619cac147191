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

interface Props {
  /** On whose upper edge it stands. */
  desk?: typeof DESK;
  /** The left edge of its picture, and how large it is. */
  left?: number;
  size?: number;
  /** It stands there from the start. */
  isThere?: boolean;
  /** Its level in the player's hand. */
  inHand?: number;
  ref?: Ref<PetAreaHandle>;
}

/** The pet, which rises from behind the desk and then stands on it. */
export const PetAreaCmp = ({
  desk = DESK,
  left = SCREEN_WIDTH / 2 + 0.04 * SCREEN_HEIGHT,
  size = 0.9,
  isThere = false,
  inHand = 2,
  ref,
}: Props) => {
  const container = useRef<View>(null);
  const lowered = useAnimatedValue(isThere ? 0 : 0.2 * SCREEN_HEIGHT);
  const layer = (zIndex: number) => Views.place(container.current, { zIndex });

  useImperativeHandle(ref, () => ({
    get containerRef() {
      return container.current;
    },
    showEnterAnim: () =>
      timing(lowered, { toValue: 0, duration: 1000 }).start(() => layer(ON_DESK)),
  }));

  return (
    <PlacedView
      ref={container}
      at={{ ...desk, zIndex: isThere ? ON_DESK : BEHIND_DESK }}
      pointerEvents="box-none"
    >
      <Animated.View
        pointerEvents="box-none"
        style={[StyleSheet.absoluteFill, { transform: [{ translateY: lowered }] }]}
      >
        <UserPetCmp
          petLeftPosition={left}
          sizeRatio={size}
          onPickedUp={() => layer(inHand)}
          onPickedDown={() => layer(ON_DESK)}
        />
      </Animated.View>
    </PlacedView>
  );
};
