import { StyleSheet, type ViewStyle } from 'react-native';
import type { UseBeat } from './contract';

const styles = new Map<string, ViewStyle>();

/** The browser runs it by itself. */
const styleOf = (duration: number, scale: number) => {
  const key = `${duration} ${scale}`;
  const known = styles.get(key);
  if (known) return known;
  const style = StyleSheet.create({
    beat: {
      animationDuration: `${duration}ms`,
      animationIterationCount: 'infinite',
      animationTimingFunction: 'ease-in-out',
      animationKeyframes: {
        '0%': { transform: 'scale(1)' },
        '50%': { transform: `scale(${scale})` },
        '100%': { transform: 'scale(1)' },
      },
    } as ViewStyle,
  }).beat;
  styles.set(key, style);
  return style;
};

export const useBeat = ((isOn, duration, scale = 1.1) =>
  isOn && styleOf(duration, scale)) satisfies UseBeat;
