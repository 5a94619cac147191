import { useEffect } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { between } from '../../kit/between';
import { useProgress } from '../../kit/hooks/useProgress';
import { ImageAssets } from '../../kit/ImageAssets';
import { Picture } from '../../platform/pictures';

/** Sizes as a share of what shines; each star has its own moment. */
const STARS = [
  { style: { top: '-14%', right: '-10%', width: '55%', height: '55%' }, glow: [0, 1, 0.2, 0, 0] },
  { style: { bottom: '2%', left: '-16%', width: '44%', height: '44%' }, glow: [0, 0, 1, 0.2, 0] },
  { style: { top: '30%', right: '-22%', width: '34%', height: '34%' }, glow: [0, 0, 0, 1, 0] },
] as const;

/** Stars that flash up on something fresh and shiny, once. */
export const Glints = () => {
  const { progress, start } = useProgress({ duration: 700 });
  useEffect(start, [start]);
  return STARS.map(({ style, glow }) => (
    <Animated.View
      key={glow.join()}
      pointerEvents="none"
      style={[styles.star, style, { transform: [{ scale: between(progress, [...glow]) }] }]}
    >
      <Picture source={ImageAssets.grillingSparkle} fit="contain" style={StyleSheet.absoluteFill} />
    </Animated.View>
  ));
};

const styles = StyleSheet.create({ star: { position: 'absolute' } });
