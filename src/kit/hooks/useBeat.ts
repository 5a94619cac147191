import { useEffect } from 'react';
import { usePulseAnimation } from './usePulseAnimation';

/** The style of a view that beats while `isOn`: to draw the eye to what comes next. */
export const useBeat = (isOn: boolean, duration: number, targetScale = 1.1) => {
  const { pulseAnimStyle, showPulseAnim, stopPulseAnim } = usePulseAnimation({
    duration,
    targetScale,
  });
  useEffect(() => {
    if (!isOn) return;
    showPulseAnim();
    return stopPulseAnim;
  }, [isOn, showPulseAnim, stopPulseAnim]);
  return pulseAnimStyle;
};
