import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, type View } from 'react-native';
import { CfImage } from '../../../kit/widgets/CfImage';
import { PlacedView } from '../../../platform/views';
import { rawPictureOf } from './grillStands';
import type { LarderStick } from './LarderStick';
import type { Morsel } from './Morsel';

const MorselCmp = ({ morsel }: { morsel: Morsel }) => {
  const { width, height, food } = morsel;
  return (
    <PlacedView
      ref={(containerRef) => morsel.setCmp(containerRef && { containerRef })}
      at={morsel.place}
    >
      <CfImage uri={rawPictureOf(food)} width={width} height={height} style={styles.full} />
    </PlacedView>
  );
};

/** A stick with its foods, which turn and grow with it. */
export const LarderStickCmp = ({ stick, image }: { stick: LarderStick; image: string }) => {
  const container = useRef<View>(null);
  const [morsels, show] = useState<readonly Morsel[]>([]);
  useLayoutEffect(() => {
    stick.setCmp({ containerRef: container.current, show });
    return () => stick.setCmp(null);
  }, [stick]);
  return (
    <PlacedView ref={container} at={stick.place} pointerEvents="none">
      <CfImage uri={image} width={stick.width} height={stick.height} style={styles.full} />
      {morsels.map((morsel) => (
        <MorselCmp key={morsel.id} morsel={morsel} />
      ))}
    </PlacedView>
  );
};

const styles = StyleSheet.create({ full: { ...StyleSheet.absoluteFill } });
