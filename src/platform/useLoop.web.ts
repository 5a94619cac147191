import { StyleSheet, type ViewStyle } from 'react-native';
import type { Loop, LoopStep, UseLoop } from './contract';

const keyframeOf = ({ x = 0, y = 0, rotation = 0, scaleX = 1, scaleY = 1, opacity }: LoopStep) => ({
  transform: `translate(${x}px,${y}px) rotate(${rotation}deg) scale(${scaleX},${scaleY})`,
  ...(opacity !== undefined && { opacity }),
});

const styles = new Map<string, ViewStyle>();

/** The browser runs it by itself. */
const styleOf = (loop: Loop) => {
  const key = JSON.stringify(loop);
  const known = styles.get(key);
  if (known) return known;
  const { steps, duration, delay = 0, isEven = false } = loop;
  const style = StyleSheet.create({
    loop: {
      animationDuration: `${duration}ms`,
      animationDelay: `${delay}ms`,
      animationFillMode: 'backwards',
      animationIterationCount: 'infinite',
      animationTimingFunction: isEven ? 'linear' : 'ease-in-out',
      // In a list, or an Animated.View would take them for values of its own and drop them.
      animationKeyframes: [
        Object.fromEntries(steps.map((step) => [`${100 * step.at}%`, keyframeOf(step)])),
      ],
    } as ViewStyle,
  }).loop;
  styles.set(key, style);
  return style;
};

const HELD = { animationPlayState: 'paused' } as ViewStyle;

export const useLoop = ((loop, isHeld = false) =>
  loop && [styleOf(loop), isHeld && HELD]) satisfies UseLoop;
