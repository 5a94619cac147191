import { useLayoutEffect } from 'react';
import { useBackHandler } from './useBackHandler';
import { useFadeInAnimation } from './useFadeInAnimation';

export interface Backdrop {
  isVisible: boolean;
  setIsVisible: (visible: boolean) => void;
  /** Before a press beside the content, or the back key, closes the overlay. */
  onPressBack?: () => void;
  /** Only the content can close it. */
  lockBackdropPress?: boolean;
}

/** How an overlay comes and goes. While it is shown, the back key does what a press beside it does. */
export const useBackdrop = ({
  isVisible,
  setIsVisible,
  onPressBack,
  lockBackdropPress = false,
}: Backdrop) => {
  const close = () => {
    if (lockBackdropPress) return;
    onPressBack?.();
    setIsVisible(false);
  };
  useBackHandler(() => {
    close();
    return true;
  }, isVisible);

  const { fadeInAnimStyle, showFadeInAnim } = useFadeInAnimation({ duration: 150 });
  useLayoutEffect(() => {
    if (isVisible) showFadeInAnim();
  }, [isVisible, showFadeInAnim]);

  return { close, fadeInAnimStyle };
};
