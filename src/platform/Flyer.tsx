import { useEffect, useImperativeHandle, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import type { Flight, FlyerHandle, FlyerProps } from './contract';
import { followSteps } from './followSteps';

/** The display side plays a flight by itself. The script draws the view once, when it leaves. */
export const Flyer = ({ ref, children }: FlyerProps) => {
  const [progress] = useState(() => new Animated.Value(0));
  const [played, setPlayed] = useState<{ flight: Flight; from: number }>();

  useImperativeHandle(
    ref,
    (): FlyerHandle => ({
      play: (flight, from) => setPlayed({ flight, from }),
      stop: () => setPlayed(undefined),
    }),
    [],
  );

  useEffect(() => {
    if (!played) return;
    const { flight, from } = played;
    progress.setValue(from / flight.duration);
    const running = Animated.timing(progress, {
      toValue: 1,
      duration: flight.duration - from,
      easing: Easing.linear,
      useNativeDriver: true,
    });
    running.start();
    return () => running.stop();
  }, [played, progress]);

  if (!played) return null;
  const { width, height, steps } = played.flight;
  return (
    <Animated.View style={[styles.flyer, { width, height }, followSteps(progress, steps)]}>
      {children}
    </Animated.View>
  );
};

const styles = StyleSheet.create({ flyer: { position: 'absolute', left: 0, top: 0 } });
