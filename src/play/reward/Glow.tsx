import { Animated, StyleSheet } from 'react-native';
import { ImageAssets } from '../../kit/ImageAssets';
import { Picture } from '../../platform/pictures';
import { useLoop } from '../../platform/useLoop';

/** Its rays are thirty degrees apart: after one step it looks as before. */
const TURNING = {
  duration: 3000,
  isEven: true,
  steps: [
    { at: 0 },
    { at: 0.5, rotation: 15, scaleX: 1.06, scaleY: 1.06 },
    { at: 1, rotation: 30 },
  ],
};

const TWINKLING = {
  duration: 1600,
  steps: [{ at: 0, scaleX: 0, scaleY: 0 }, { at: 0.5 }, { at: 1, scaleX: 0, scaleY: 0 }],
};

/** Places and sizes as shares of the glow, and when each star first shines, in ms. */
const STARS = [
  { left: '14%', top: '20%', width: '13%', delay: 300 },
  { left: '78%', top: '12%', width: '16%', delay: 700 },
  { left: '84%', top: '62%', width: '11%', delay: 1100 },
  { left: '6%', top: '66%', width: '15%', delay: 1500 },
  { left: '46%', top: '2%', width: '9%', delay: 1900 },
] as const;

const Star = ({ delay, ...place }: (typeof STARS)[number]) => (
  <Animated.View style={[styles.star, place, useLoop({ ...TWINKLING, delay })]}>
    <Picture source={ImageAssets.grillingSparkle} fit="contain" style={StyleSheet.absoluteFill} />
  </Animated.View>
);

/** What shines behind a reward: turning rays and twinkling stars. Fills its place. */
export const Glow = () => (
  <>
    <Animated.View style={[StyleSheet.absoluteFill, useLoop(TURNING)]}>
      <Picture source={ImageAssets.rewardEffect} fit="contain" style={StyleSheet.absoluteFill} />
    </Animated.View>
    {STARS.map((star) => (
      <Star key={star.delay} {...star} />
    ))}
  </>
);

const styles = StyleSheet.create({ star: { position: 'absolute', aspectRatio: 1 } });
