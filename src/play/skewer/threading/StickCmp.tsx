import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { between } from '../../../kit/between';
import { useProgress } from '../../../kit/hooks/useProgress';
import { ImageAssets } from '../../../kit/ImageAssets';
import { Picture } from '../../../platform/pictures';
import { PlacedView } from '../../../platform/views';
import { Juice } from './Juice';
import type { Stick, StickHandle } from './Stick';

interface StickCmpProps {
  stick: Stick;
  /** The stick's pictures. */
  children: ReactNode;
  ref: Ref<StickHandle>;
}

export const StickCmp = ({ stick, children, ref }: StickCmpProps) => {
  const container = useRef<View>(null);
  const [isAreaShown, setIsAreaShown] = useState(false);
  const [fruit, setFruit] = useState('');
  const juice = useProgress({ duration: 420 });
  const { left, up, degrees, duration } = stick.settings.finish;
  const { progress, start } = useProgress({ duration });

  useImperativeHandle(
    ref,
    () => ({
      get containerRef() {
        return container.current;
      },
      showRotationArea: ({ normalImage }) => {
        setIsAreaShown(true);
        setFruit(normalImage);
      },
      hideRotationArea: () => setIsAreaShown(false),
      spurt: juice.start,
      startMoveLeftAnim: start,
    }),
    [start, juice.start],
  );

  const { x, y, width, height, rotationAreaInfo: area } = stick;
  const transform = [
    { translateX: between(progress, [0, -left]) },
    { translateY: between(progress, [0, -up]) },
    { rotate: between(progress, ['0deg', `${degrees}deg`]) },
  ];
  return (
    <>
      {isAreaShown && (
        <View
          pointerEvents="none"
          style={{
            position: 'absolute',
            left: area.x - 0.35 * area.width,
            top: area.y - 0.25 * area.height,
            width: 0.7 * area.width,
            height: 0.7 * area.height,
          }}
        >
          <Picture
            source={ImageAssets.stickUpperArea}
            fit="contain"
            style={StyleSheet.absoluteFill}
          />
        </View>
      )}
      <PlacedView
        ref={container}
        pointerEvents="none"
        at={{ left: x - width / 2, top: y - height / 2, width, height }}
      >
        <Animated.View style={[StyleSheet.absoluteFill, { transform }]}>{children}</Animated.View>
      </PlacedView>
      {fruit && <Juice x={x} y={stick.tipY} fruit={fruit} progress={juice.progress} />}
    </>
  );
};
