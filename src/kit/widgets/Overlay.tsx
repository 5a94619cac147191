import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { SCREEN_HEIGHT } from '../layout';

export interface OverlayProps {
  isVisible: boolean;
  setIsVisible: (visible: boolean) => void;
  /** Before a press beside the content closes the overlay. */
  onPressBack?: () => void;
  overlayStyle?: StyleProp<ViewStyle>;
  /** Only the content can close it. */
  lockBackdropPress?: boolean;
  children?: ReactNode;
}

/** Content in the middle of the darkened stage. */
export const Overlay = ({
  isVisible,
  setIsVisible,
  onPressBack,
  overlayStyle,
  lockBackdropPress = false,
  children,
}: OverlayProps) => {
  if (!isVisible) return null;
  const close = () => {
    if (lockBackdropPress) return;
    onPressBack?.();
    setIsVisible(false);
  };
  return (
    <Pressable
      onPress={close}
      style={[
        {
          position: 'absolute',
          top: 0,
          left: 0,
          width: '100%',
          height: SCREEN_HEIGHT,
          zIndex: 1000,
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: 'rgba(0,0,0, 0.7)',
        },
        overlayStyle,
      ]}
    >
      <Pressable>{children}</Pressable>
    </Pressable>
  );
};
