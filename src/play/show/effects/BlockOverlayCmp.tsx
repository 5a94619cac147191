import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, type View } from 'react-native';
import type { ViewHandle } from '../../../engine/GameObject';
import { TouchView } from '../../../platform/TouchView';

export interface BlockOverlayHandle extends ViewHandle {
  showOverlay: () => void;
  hideOverlay: () => void;
}

interface Props {
  initialValue?: boolean;
  ref?: Ref<BlockOverlayHandle>;
}

/** While it is shown, no touch reaches what lies beneath it. */
export const BlockOverlayCmp = ({ initialValue = false, ref }: Props) => {
  const [isShown, setIsShown] = useState(initialValue);
  const container = useRef<View>(null);
  useImperativeHandle(ref, () => ({
    get containerRef() {
      return container.current;
    },
    showOverlay: () => setIsShown(true),
    hideOverlay: () => setIsShown(false),
  }));
  return isShown ? (
    <TouchView ref={container} style={styles.cover} onTouchStart={() => true} />
  ) : null;
};

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, zIndex: 1000 } });
