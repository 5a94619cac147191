import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { Picture } from '../../platform/pictures';
import { ASSET_HOST } from '../../platform/settings';
import { useLoop } from '../../platform/useLoop';

/** It is never still. */
const FLICKER = {
  duration: 1300,
  steps: [
    { at: 0, opacity: 0.75 },
    { at: 0.12, opacity: 1 },
    { at: 0.25, opacity: 0.7 },
    { at: 0.4, opacity: 0.95 },
    { at: 0.55, opacity: 0.8 },
    { at: 0.7, opacity: 1 },
    { at: 1, opacity: 0.75 },
  ],
};

export const FIRELIGHT = `${ASSET_HOST}/content/grill/firelight.webp`;

/** What a fire throws on everything around it. */
export const Firelight = ({ style }: { style: StyleProp<ViewStyle> }) => (
  <Animated.View style={[style, { pointerEvents: 'none' }, useLoop(FLICKER)]}>
    <Picture source={FIRELIGHT} style={{ width: '100%', height: '100%' }} />
  </Animated.View>
);
