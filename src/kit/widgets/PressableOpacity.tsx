import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, type Ref, useContext, useRef } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type View,
  type ViewStyle,
} from 'react-native';
import { tick } from '../../platform/tick';
import { spring, timing } from '../animate';
import { useAnimatedValue } from '../hooks/useAnimatedValue';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../layout';

export interface PressableOpacityProps
  extends Omit<PressableProps, 'onPress' | 'style' | 'children'> {
  /** While a promise that it returned is running, further presses are ignored. */
  onPress?: (event: GestureResponderEvent) => unknown;
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<View>;
}

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

/** How small a button gets under the finger. */
const PRESSED = 0.94;
/** An action that takes longer keeps the button down: the player sees that it was heard. */
const SLOW = 200;

/** A browser's buttons would else wait 50 ms before they notice a finger. */
export const AT_ONCE = { delayPressIn: 0 };

/**
 * For a button that drifts to and fro. A phone looks for it where it was drawn last, and would take the finger for one
 * that has slid off. Up or down, it still can.
 */
export const ADRIFT = {
  pressRetentionOffset: {
    left: SCREEN_WIDTH,
    right: SCREEN_WIDTH,
    top: 0.1 * SCREEN_HEIGHT,
    bottom: 0.1 * SCREEN_HEIGHT,
  },
};

/** What every button is made of. */
export const PressableOpacity = ({
  onPress,
  onPressIn,
  onPressOut,
  activeOpacity = 0.85,
  style,
  ...props
}: PressableOpacityProps) => {
  const navigation = useContext(NavigationContext);
  const busy = useRef(false);
  const isHeld = useRef(false);
  const pressed = useAnimatedValue(0);

  const goDown = () => timing(pressed, { toValue: 1, duration: 60 }).start();
  const comeUp = () => {
    if (!isHeld.current) spring(pressed, { toValue: 0, speed: 40, bounciness: 12 }).start();
  };

  const press = async (event: GestureResponderEvent) => {
    const isLeaving = navigation?.isFocused() === false;
    if (busy.current || isLeaving) return;
    busy.current = true;
    tick();
    const holding = setTimeout(() => {
      isHeld.current = true;
      goDown();
    }, SLOW);
    try {
      await onPress?.(event);
    } catch (error) {
      console.error(error);
    } finally {
      clearTimeout(holding);
      busy.current = false;
      if (isHeld.current) {
        isHeld.current = false;
        comeUp();
      }
    }
  };

  const { opacity = 1, transform } = StyleSheet.flatten(style) ?? {};
  const between = (released: number, held: number) =>
    pressed.interpolate({ inputRange: [0, 1], outputRange: [released, held] });
  const give = {
    opacity: Animated.multiply(opacity, between(1, activeOpacity)),
    transform: [...(Array.isArray(transform) ? transform : []), { scale: between(1, PRESSED) }],
  };

  return (
    <AnimatedPressable
      accessibilityRole="button"
      {...AT_ONCE}
      {...props}
      onPress={press}
      onPressIn={(event) => {
        goDown();
        onPressIn?.(event);
      }}
      onPressOut={(event) => {
        comeUp();
        onPressOut?.(event);
      }}
      style={[style, give]}
    />
  );
};
