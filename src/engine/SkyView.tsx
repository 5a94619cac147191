import { type ReactNode, useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Look } from '../platform/contract';
import { Flights } from '../platform/Flights';
import type { Sky } from './Sky';

interface SkyViewProps<Shown extends Look> {
  sky: Sky<Shown>;
  /** For a handful of labels: what fills their boxes. */
  draw?(look: Shown): ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Shows what flies in a sky, over the stage from its parent's upper left corner. Touches pass through. */
export const SkyView = <Shown extends Look>({ sky, draw, style }: SkyViewProps<Shown>) => {
  useEffect(() => sky.open(), [sky]);
  return (
    <View pointerEvents="none" style={[StyleSheet.absoluteFill, style]}>
      <Flights ref={(cmp) => sky.setCmp(cmp)} size={sky.size} draw={draw} />
    </View>
  );
};
