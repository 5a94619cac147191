import { Animated, StyleSheet, View } from 'react-native';
import type { PictureSource } from '../../platform/contract';
import { SCREEN_HEIGHT } from '../layout';

export interface ParallaxBackgroundProps {
  /** How far the list in front has been scrolled. */
  scrollX: Animated.Value;
  bgImage: PictureSource;
  /** The picture's width, in screen heights. */
  ratio: number;
  shouldLoop?: boolean;
}

/** A picture that moves with the list in front of it. */
export const ParallaxBackground = ({ scrollX, bgImage, ratio }: ParallaxBackgroundProps) => (
  <View style={[StyleSheet.absoluteFill, { overflow: 'hidden' }]}>
    <Animated.Image
      source={typeof bgImage === 'string' ? { uri: bgImage } : bgImage}
      style={{
        width: SCREEN_HEIGHT * ratio,
        height: SCREEN_HEIGHT,
        transform: [{ translateX: Animated.multiply(scrollX, -1) }],
      }}
    />
  </View>
);
