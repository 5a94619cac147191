import { StyleSheet, View } from 'react-native';
import { CfImage } from '../../../kit/widgets/CfImage';
import type { PictureSource } from '../../../platform/contract';
import { Picture } from '../../../platform/pictures';

interface Props {
  food: string | undefined;
  /** Shown in its place. */
  hint?: string;
  /** Makes a silhouette of a food without a hint. */
  tint?: string;
  texture?: PictureSource;
  size: number;
  zoom?: number;
}

/** A food in the recipe book, which may be a riddle still. */
export const FoodPicture = ({ food, hint, tint, texture, size, zoom = 1 }: Props) => {
  const side = { width: size, height: size };
  const isSilhouette = !hint && tint !== undefined;
  return (
    <View style={[side, { transform: [{ scale: zoom }] }]}>
      <CfImage uri={hint || food} {...side} tint={isSilhouette ? tint : undefined} style={side} />
      {isSilhouette && texture !== undefined && (
        <Picture source={texture} fit="contain" style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
};
