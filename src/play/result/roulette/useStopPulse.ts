import { useProgress } from '../../../kit/hooks/useProgress';

/** A short swelling, for what the player has just stopped. */
export const useStopPulse = () => {
  const { progress, start } = useProgress({ duration: 200 });
  const scale = progress.interpolate({ inputRange: [0, 0.9, 1], outputRange: [1, 1.1, 1] });
  return { stopPulseStyle: { transform: [{ scale }] }, showStopPulse: start };
};
