import { Animated, StyleSheet } from 'react-native';
import { Picture } from '../../platform/pictures';
import { useLoop } from '../../platform/useLoop';
import { ImageAssets } from '../ImageAssets';

/** Sizes as a share of what shines; each star has its own moment. */
const STARS = [
  { style: { top: '-14%', right: '-10%', width: '55%', height: '55%' }, delay: 0 },
  { style: { bottom: '2%', left: '-16%', width: '44%', height: '44%' }, delay: 170 },
] as const;

const FLASH = {
  duration: 2600,
  steps: [
    { at: 0, scaleX: 0, scaleY: 0 },
    { at: 0.08, scaleX: 1, scaleY: 1 },
    { at: 0.2, scaleX: 0, scaleY: 0, rotation: 45 },
    { at: 1, scaleX: 0, scaleY: 0 },
  ],
};

const Star = ({ style, delay }: (typeof STARS)[number]) => (
  <Animated.View pointerEvents="none" style={[styles.star, style, useLoop({ ...FLASH, delay })]}>
    <Picture source={ImageAssets.grillingSparkle} fit="contain" style={StyleSheet.absoluteFill} />
  </Animated.View>
);

/** Stars that flash up on something shiny, at once and then now and again. */
export const Glints = () => STARS.map((star) => <Star key={star.delay} {...star} />);

const styles = StyleSheet.create({ star: { position: 'absolute' } });
