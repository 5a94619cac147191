import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Flight, FlyerHandle, FlyerProps } from './contract';

/** By property: browsers take this in far more quickly than a list of keyframes. */
const keyframesOf = (steps: Flight['steps']): PropertyIndexedKeyframes => ({
  offset: steps.map(({ at }) => at),
  transform: steps.map(
    ({ x, y, rotation, scaleX, scaleY }) =>
      `translate(${x}px,${y}px) rotate(${rotation}deg) scale(${scaleX},${scaleY})`,
  ),
  opacity: steps.map(({ opacity }) => opacity),
});

export const Flyer = ({ ref, children }: FlyerProps) => {
  const view = useRef<View>(null);

  useImperativeHandle(ref, (): FlyerHandle => {
    let animation: Animation | undefined;
    return {
      play({ width, height, duration, steps }, from) {
        // In a browser a view's handle is its DOM element.
        const element = view.current as unknown as HTMLElement;
        Object.assign(element.style, { width: `${width}px`, height: `${height}px` });
        animation?.finish();
        animation = element.animate(keyframesOf(steps), { duration });
        animation.currentTime = from;
      },
      stop: () => animation?.finish(),
    };
  }, []);

  return (
    <View ref={view} style={styles.flyer}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ flyer: { position: 'absolute', left: 0, top: 0, opacity: 0 } });
