import type { ReactNode, Ref } from 'react';
import { Animated, StyleSheet, type View } from 'react-native';
import type { PetMotion } from '../../../api/records';
import { CfImage } from '../../../kit/widgets/CfImage';
import type { Placement } from '../../../platform/contract';
import { PlacedView } from '../../../platform/views';

interface PetPictureProps {
  motion: PetMotion;
  at: Placement & { width: number; height: number };
  ref: Ref<View>;
  animStyle?: Animated.WithAnimatedValue<object>;
  children?: ReactNode;
}

/** All of a pet's pictures are there from the start: which one shows is written as its opacity. */
export const PetPicture = ({ motion, at, ref, animStyle }: PetPictureProps) => (
  <PlacedView ref={ref} at={at} pointerEvents="none">
    <Animated.View style={animStyle}>
      <CfImage
        uri={motion.motionImage}
        gif="anim"
        width={at.width}
        height={at.height}
        style={[styles.picture, { width: at.width, height: at.height }]}
      />
    </Animated.View>
  </PlacedView>
);

const styles = StyleSheet.create({ picture: { position: 'absolute' } });
