import { type Ref, useImperativeHandle, useRef } from 'react';
import { Animated, StyleSheet, type View } from 'react-native';
import { ImageAssets } from '../../../kit/ImageAssets';
import { Picture } from '../../../platform/pictures';
import { PlacedView } from '../../../platform/views';
import type { RouletteArrowEntity, RouletteArrowHandle } from './RouletteArrowEntity';
import { useStopPulse } from './useStopPulse';

interface Props {
  rouletteArrowEntity: RouletteArrowEntity;
  ref: Ref<RouletteArrowHandle>;
}

export const RouletteArrowCmp = ({ rouletteArrowEntity, ref }: Props) => {
  const container = useRef<View>(null);
  const { stopPulseStyle, showStopPulse } = useStopPulse();
  useImperativeHandle(
    ref,
    () => ({ containerRef: container.current, showStopAnim: showStopPulse }),
    [showStopPulse],
  );
  return (
    <PlacedView ref={container} at={rouletteArrowEntity.place}>
      <Animated.View style={[StyleSheet.absoluteFill, stopPulseStyle]}>
        <Picture source={ImageAssets.rouletteArrow} fit="contain" style={StyleSheet.absoluteFill} />
      </Animated.View>
    </PlacedView>
  );
};
