import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ParfaitInfo } from '../../../api/ParfaitInfo';
import { ImageAssets } from '../../../kit/ImageAssets';
import type { Stand } from '../../../play/counter/Container';
import { lengthOf } from '../../../play/counter/row';
import { Aisle, type AisleHandle } from '../../../play/store/Aisle';

const WALL_RATIO = 2048 / 2145;

interface Props {
  ref: Ref<AisleHandle>;
  info: ParfaitInfo;
  stands: readonly Stand<unknown>[];
  /** False while nothing may be taken. */
  isOpen: boolean;
  onScroll?: (offset: number) => void;
  /** The stands, as this step draws them. */
  children: ReactNode;
}

/** The way along the café's stands. */
export const CafeAisle = ({ ref, info, stands, isOpen, onScroll = () => {}, children }: Props) => (
  <View pointerEvents={isOpen ? 'auto' : 'none'} style={StyleSheet.absoluteFill}>
    <Aisle
      ref={ref}
      walls={[info.parfaitTheme.parfaitCreateBgImage ?? ImageAssets.parfaitBg]}
      wallRatio={WALL_RATIO}
      length={lengthOf(stands)}
      onScroll={onScroll}
    >
      {children}
    </Aisle>
  </View>
);
