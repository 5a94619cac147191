import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ParfaitFood } from '../../../api/ParfaitFood';
import { ImageAssets } from '../../../kit/ImageAssets';
import { CfImage } from '../../../kit/widgets/CfImage';
import { Picture } from '../../../platform/pictures';
import { glassOf, STACKED } from './geometry';
import { pictureOf } from './pictureOf';

/** From all of it to next to nothing. */
export const CREAM = [
  ImageAssets.parfaitCreamCupBackFrame1,
  ImageAssets.parfaitCreamCupBackFrame2,
  ImageAssets.parfaitCreamCupBackFrame3,
  ImageAssets.parfaitCreamCupBackFrame4,
  ImageAssets.parfaitCreamCupBackFrame5,
  ImageAssets.parfaitCreamCupBackFrame6,
  ImageAssets.parfaitCreamCupBackFrame7,
];

interface Props {
  height: number;
  /** From below. Each picture fills the whole glass, and shows its own floor. */
  layers: readonly ParfaitFood[];
  hasCream?: boolean;
  /** What sticks out of it, before `GlassFront` comes over all. */
  children?: ReactNode;
}

export const ParfaitGlass = ({ height, layers, hasCream = true, children }: Props) => {
  const size = glassOf(height);
  return (
    <View pointerEvents="box-none" style={size}>
      <Picture source={ImageAssets.parfaitCupBack} style={StyleSheet.absoluteFill} />
      {hasCream && <Picture source={CREAM[0]} style={StyleSheet.absoluteFill} />}
      {layers.map((food) => (
        <CfImage
          key={food.id}
          uri={pictureOf(food)}
          // As they were laid: another size would be fetched anew.
          width={STACKED.width}
          height={STACKED.height}
          style={[StyleSheet.absoluteFill, size]}
        />
      ))}
      {hasCream && (
        <Picture source={ImageAssets.parfaitCreamBack} style={StyleSheet.absoluteFill} />
      )}
      {children}
    </View>
  );
};

/** The rim, and the cream that rises over it. */
export const GlassFront = ({ height, hasCream = true }: Pick<Props, 'height' | 'hasCream'>) => (
  <View pointerEvents="none" style={glassOf(height)}>
    <Picture
      source={hasCream ? ImageAssets.parfaitCreamCupFront : ImageAssets.parfaitCupFront}
      style={StyleSheet.absoluteFill}
    />
  </View>
);
