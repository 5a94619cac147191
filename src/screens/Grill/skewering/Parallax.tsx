import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, type View } from 'react-native';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';
import { CfImage } from '../../../kit/widgets/CfImage';
import { PlacedView, Views } from '../../../platform/views';
import { aisleWidth } from '../../../play/store/Aisle';

export interface ParallaxHandle {
  follow: (offset: number) => void;
}

interface Props {
  ref?: Ref<ParallaxHandle>;
  picture: string;
  /** Of all that stands before it. */
  length: number;
}

const WIDTH = 1.3 * SCREEN_WIDTH;
const place = { left: 0, top: 0, width: WIDTH, height: SCREEN_HEIGHT };

/** The camp, far behind the stands: it moves less than they do. */
export const Parallax = ({ ref, picture, length }: Props) => {
  const view = useRef<View>(null);
  const end = Math.max(1, aisleWidth(length) - SCREEN_WIDTH);
  const way = Math.min(0.2 * end, WIDTH - SCREEN_WIDTH);
  useImperativeHandle(ref, () => ({
    follow: (offset) => {
      const share = Math.min(1, Math.max(0, offset / end));
      Views.place(view.current, { left: -way * share });
    },
  }));
  return (
    <PlacedView ref={view} at={place} pointerEvents="none">
      <CfImage uri={picture} resizeMode="cover" style={StyleSheet.absoluteFill} />
    </PlacedView>
  );
};
