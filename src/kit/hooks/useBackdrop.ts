import { createContext, useContext, useLayoutEffect } from 'react';
import { useBackHandler } from './useBackHandler';
import { useFadeInAnimation } from './useFadeInAnimation';

/** When the last one went. One that takes its place is dark at once, or the stage would flash up. */
let closedAt = Number.NEGATIVE_INFINITY;
const FOLLOWS = 100;

/** False where the back key never closes an overlay: the screen answers it all the same. */
export const ClosesOnBack = createContext(true);

export interface Backdrop {
  isVisible: boolean;
  setIsVisible: (visible: boolean) => void;
  /** Before a press beside the content, or the back key, closes the overlay. */
  onPressBack?: () => void;
  /** Only the content can close it. */
  lockBackdropPress?: boolean;
}

/**
 * How an overlay comes and goes. While it is shown, the back key does what a press beside it does,
 * unless `ClosesOnBack` says otherwise.
 */
export const useBackdrop = ({
  isVisible,
  setIsVisible,
  onPressBack,
  lockBackdropPress = false,
}: Backdrop) => {
  const closesOnBack = useContext(ClosesOnBack);
  const close = () => {
    if (lockBackdropPress) return;
    onPressBack?.();
    setIsVisible(false);
  };
  useBackHandler(() => {
    close();
    return true;
  }, isVisible && closesOnBack);

  const { fadeInAnimStyle, showFadeInAnim, setFadeInAnim } = useFadeInAnimation({ duration: 150 });
  // biome-ignore lint/correctness/useExhaustiveDependencies: it comes up once.
  useLayoutEffect(() => {
    if (!isVisible) return;
    if (performance.now() - closedAt < FOLLOWS) setFadeInAnim(1);
    else showFadeInAnim();
    return () => {
      closedAt = performance.now();
    };
  }, [isVisible]);

  return { close, fadeInAnimStyle };
};
