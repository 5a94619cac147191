import { type ReactNode, useImperativeHandle, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { usePulseAnimation } from '../../../kit/hooks/usePulseAnimation';
import { ViewerBadge } from './ViewerBadge';
import type { ViewerDisplayEntity, ViewerDisplayHandle } from './ViewerDisplayEntity';

interface Props {
  viewers: ViewerDisplayEntity;
  /** In place of the little person. */
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** How many watch now. It pulses with every change. */
export const ViewerCount = ({ viewers, icon, style }: Props) => {
  const [count, setCount] = useState(viewers.count);
  const { pulseAnimStyle, showPulseAnim } = usePulseAnimation({
    duration: 300,
    targetScale: 1.03,
    iterations: 1,
  });
  useImperativeHandle(
    (handle: ViewerDisplayHandle | null) => viewers.setCmp(handle),
    () => ({
      containerRef: null,
      show: (next) => {
        setCount(next);
        showPulseAnim();
      },
    }),
  );
  return (
    <Animated.View style={[style, pulseAnimStyle]}>
      <ViewerBadge count={count} icon={icon} />
    </Animated.View>
  );
};
