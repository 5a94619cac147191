import { useEffect } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { AdventCalendarDay } from '../../api/AdventCalendarAPI';
import { between } from '../../kit/between';
import { useProgress } from '../../kit/hooks/useProgress';
import { CfImage } from '../../kit/widgets/CfImage';
import { PressableOpacity } from '../../kit/widgets/PressableOpacity';
import { useBeat } from '../../platform/useBeat';
import { pictureOf } from './adventPictures';
import { HOUSE_DOOR } from './doorSizes';
import { TodayDoorArrow } from './TodayDoorArrow';

interface DoorProps {
  day: AdventCalendarDay;
  /** It has just been opened: it jumps once, so that the player finds it in the house. */
  isFresh: boolean;
  onPress: (day: AdventCalendarDay) => void;
  width: number;
  height: number;
  style?: StyleProp<ViewStyle>;
}

export const Door = ({ day, isFresh, onPress, width, height, style }: DoorProps) => {
  const isLit = day.time === 'today' && !day.rewarded;
  const { progress, start } = useProgress({ duration: 700 });
  useEffect(() => {
    if (isFresh) start();
  }, [isFresh, start]);
  const jump = { transform: [{ scale: between(progress, [1, 1.22, 0.94, 1.04, 1]) }] };

  return (
    <PressableOpacity
      accessibilityLabel={`${day.day}`}
      activeOpacity={0.5}
      onPress={() => onPress(day)}
      style={[{ width, height }, isLit && styles.lit, style]}
    >
      <Animated.View style={[StyleSheet.absoluteFill, jump]}>
        <Animated.View style={[StyleSheet.absoluteFill, useBeat(isLit, 1400, 1.05)]}>
          <CfImage uri={pictureOf(day)} {...HOUSE_DOOR} style={StyleSheet.absoluteFill} />
        </Animated.View>
      </Animated.View>
      {isLit && <TodayDoorArrow />}
    </PressableOpacity>
  );
};

const styles = StyleSheet.create({ lit: { zIndex: 1 } });
