import type { ComponentProps } from 'react';
import { Animated } from 'react-native';
import { nativeDriver } from '../platform/nativeDriver';

/** What an Animated.View takes: styles with animated values, and those of loops. */
export type AnimStyle = ComponentProps<typeof Animated.View>['style'];

type Timing = Omit<Animated.TimingAnimationConfig, 'useNativeDriver'>;
type Spring = Omit<Animated.SpringAnimationConfig, 'useNativeDriver'>;

/** An animation over a time: ease-in-out over 500 ms unless `config` says otherwise. */
export const timing = (value: Animated.Value, config: Timing) =>
  Animated.timing(value, { ...config, useNativeDriver: nativeDriver });

export const spring = (value: Animated.Value, config: Spring) =>
  Animated.spring(value, { ...config, useNativeDriver: nativeDriver });
