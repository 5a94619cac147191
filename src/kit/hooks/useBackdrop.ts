import { useBackHandler } from './useBackHandler';

export interface Backdrop {
  isVisible: boolean;
  setIsVisible: (visible: boolean) => void;
  /** Before a press beside the content, or the back key, closes the overlay. */
  onPressBack?: () => void;
  /** Only the content can close it. */
  lockBackdropPress?: boolean;
}

/** Closes an overlay, unless it is locked. The back key does the same while it is shown. */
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
  return close;
};
