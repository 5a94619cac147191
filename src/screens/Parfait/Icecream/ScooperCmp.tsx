import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, type View } from 'react-native';
import type { ViewHandle } from '../../../engine/GameObject';
import { ImageAssets } from '../../../kit/ImageAssets';
import { Picture } from '../../../platform/pictures';
import { PlacedView } from '../../../platform/views';
import type { ScooperEntity } from './Scoop';

export const ScooperCmp = ({ scooper }: { scooper: ScooperEntity }) => {
  const container = useRef<View>(null);
  useImperativeHandle(
    (handle: ViewHandle | null) => scooper.setCmp(handle),
    () => ({
      get containerRef() {
        return container.current;
      },
    }),
  );
  return (
    <PlacedView ref={container} at={{ ...scooper.place, opacity: 0 }} pointerEvents="none">
      <Picture source={ImageAssets.iceCreamScooper} fit="contain" style={StyleSheet.absoluteFill} />
    </PlacedView>
  );
};
