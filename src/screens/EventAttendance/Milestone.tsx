import { useEffect } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { between } from '../../kit/between';
import { useProgress } from '../../kit/hooks/useProgress';
import { ImageAssets } from '../../kit/ImageAssets';
import { SCREEN_HEIGHT } from '../../kit/layout';
import { Picture } from '../../platform/pictures';

const { day6Gift, day12Gift, day18Gift, day24Gift, rewardMoney } = ImageAssets;
const GIFTS: { readonly [day: number]: typeof day6Gift } = {
  6: day6Gift,
  12: day12Gift,
  18: day18Gift,
  24: day24Gift,
};

/** A present on the bar, which turns into money on its day. */
export const Milestone = ({ day, isPaid }: { day: number; isPaid: boolean }) => {
  const { progress, start } = useProgress({ duration: 560 });
  useEffect(() => {
    if (isPaid) start();
  }, [isPaid, start]);
  const jump = { transform: [{ scale: between(progress, [1, 1.5, 0.9, 1.2, 1]) }] };
  return (
    <Animated.View style={[styles.gift, jump]}>
      <Picture
        source={isPaid ? rewardMoney : GIFTS[day]}
        fit="contain"
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
};

const SIZE = 0.045 * SCREEN_HEIGHT;

const styles = StyleSheet.create({ gift: { width: SIZE, height: SIZE } });
