import { StyleSheet, View } from 'react-native';
import { Picture } from '../../../platform/pictures';

/** A piece of a fruit's picture, from below its leaves: so it has the fruit's color. Fills its parent. */
export const JuiceDrop = ({ fruit, size }: { fruit: string; size: number }) => (
  <View style={[styles.drop, { borderRadius: size / 2 }]}>
    <Picture
      source={fruit}
      style={{
        position: 'absolute',
        left: -4 * size,
        top: -5 * size,
        width: 9 * size,
        height: 9 * size,
      }}
    />
  </View>
);

const styles = StyleSheet.create({ drop: { ...StyleSheet.absoluteFill, overflow: 'hidden' } });
