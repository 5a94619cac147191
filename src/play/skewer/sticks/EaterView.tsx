import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, StyleSheet, type View } from 'react-native';
import { spring, timing } from '../../../kit/animate';
import { between } from '../../../kit/between';
import { useAnimatedValue } from '../../../kit/hooks/useAnimatedValue';
import { ImageAssets } from '../../../kit/ImageAssets';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import { CfImage } from '../../../kit/widgets/CfImage';
import type { PictureSource } from '../../../platform/contract';
import { Picture } from '../../../platform/pictures';
import { PlacedView } from '../../../platform/views';
import type { DeckHandle } from '../../table/DeckEntity';
import type { SkewerEater } from './SkewerEater';

export interface EaterHandle {
  /** Rises from behind the desk. */
  enter: (onEnd?: () => void) => void;
}

interface Props {
  eater: SkewerEater;
  /** The body without a face. */
  body: string;
  /** Before it rises, in ms. */
  delay?: number;
  ref?: Ref<EaterHandle>;
}

/** A body with a face over it, which rises from behind the desk. */
export const EaterView = ({ eater, body, delay = 0, ref }: Props) => {
  const container = useRef<View>(null);
  const lowered = useAnimatedValue(0.5 * SCREEN_HEIGHT);
  const bite = useAnimatedValue(0);
  const [face, setFace] = useState<PictureSource>(ImageAssets.defaultFace);

  useEffect(() => () => lowered.stopAnimation(), [lowered]);

  useImperativeHandle(
    (handle: DeckHandle<PictureSource> | null) => eater.setCmp(handle),
    () => ({
      get containerRef() {
        return container.current;
      },
      show: (next) => {
        setFace(next ?? ImageAssets.defaultFace);
        if (next !== ImageAssets.eatingFace) return;
        bite.setValue(1);
        spring(bite, { toValue: 0, friction: 4, tension: 120 }).start();
      },
    }),
    [bite],
  );
  useImperativeHandle(ref, () => ({
    enter: (onEnd) =>
      timing(lowered, { toValue: 0, duration: 600, delay }).start(({ finished }) => {
        if (finished) onEnd?.();
      }),
  }));

  // The chin goes down on a bite and springs back.
  const transform = [
    { translateY: Animated.add(lowered, between(bite, [0, 0.02 * eater.height])) },
    { scaleX: between(bite, eater.isMirrored ? [-1, -1.02] : [1, 1.02]) },
    { scaleY: between(bite, [1, 0.96]) },
  ];
  return (
    <PlacedView ref={container} pointerEvents="none" at={eater.place}>
      <Animated.View style={[StyleSheet.absoluteFill, { transform }]}>
        <CfImage
          uri={body}
          width={eater.width}
          height={eater.height}
          style={StyleSheet.absoluteFill}
        />
        <Picture source={face} fit="contain" style={[StyleSheet.absoluteFill, styles.full]} />
      </Animated.View>
    </PlacedView>
  );
};

const styles = StyleSheet.create({ full: { width: '100%', height: '100%' } });
