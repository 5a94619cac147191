import { type ReactNode, useRef } from 'react';
import type { StyleProp } from 'react-native';
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type ViewStyle,
} from 'react-native';

export interface PressableOpacityProps
  extends Omit<PressableProps, 'onPress' | 'style' | 'children'> {
  /** While a promise that it returned is running, further presses are ignored. */
  onPress?: (event: GestureResponderEvent) => unknown;
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** What every button is made of. */
export const PressableOpacity = ({
  onPress,
  activeOpacity = 0.8,
  style,
  ...props
}: PressableOpacityProps) => {
  const busy = useRef(false);
  const press = async (event: GestureResponderEvent) => {
    if (busy.current) return;
    busy.current = true;
    try {
      await onPress?.(event);
    } finally {
      busy.current = false;
    }
  };
  return (
    <Pressable
      {...props}
      onPress={press}
      style={({ pressed }) => [
        style,
        pressed && { opacity: activeOpacity, transform: [{ scale: 0.96 }] },
      ]}
    />
  );
};
