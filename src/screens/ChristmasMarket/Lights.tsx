import { Animated, StyleSheet, View, type ViewStyle } from 'react-native';
import { CfImage } from '../../kit/widgets/CfImage';
import { ASSET_HOST } from '../../platform/settings';
import { useLoop } from '../../platform/useLoop';

const HALVES = [1, 2];

/** One half fades while the other one lights up. */
const TWINKLE = [1, 0].map((bright) => ({
  duration: 2600,
  steps: [
    { at: 0, opacity: bright },
    { at: 0.5, opacity: 1 - bright },
    { at: 1, opacity: bright },
  ],
}));

const Half = ({ uri, index }: { uri: string; index: number }) => (
  <Animated.View style={[StyleSheet.absoluteFill, useLoop(TWINKLE[index] ?? false)]}>
    <CfImage uri={uri} resizeMode="stretch" style={StyleSheet.absoluteFill} />
  </Animated.View>
);

interface Props {
  /** Whose lights. */
  of: 'hut' | 'parlour';
  /** Where they hang. */
  style: ViewStyle;
}

/** Fairy lights that twinkle over the drawn ones. */
export const Lights = ({ of, style }: Props) => (
  <View style={[styles.lights, style]}>
    {HALVES.map((half, index) => (
      <Half
        key={half}
        index={index}
        uri={`${ASSET_HOST}/glacette/christmasStore/${of}-lights-${half}.png`}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ lights: { position: 'absolute', pointerEvents: 'none' } });
