import { StyleSheet, View } from 'react-native';
import { ParfaitFoodType } from '../../../api/enums';
import type { ParfaitFood } from '../../../api/ParfaitFood';
import { CfImage } from '../../../kit/widgets/CfImage';
import { Decoration } from './Decoration';
import { GlassPiece } from './GlassPiece';
import { glassOf, scoopIn, specialIn } from './geometry';
import { GlassFront, ParfaitGlass } from './ParfaitGlass';
import { pictureOf } from './pictureOf';

interface Props {
  /** Three layers, three scoops and maybe a decoration. Or a special alone, which has a glass of its own. */
  foods: readonly ParfaitFood[];
  isDecoFlipped: boolean;
  height: number;
}

/** A parfait as it was made, at any size. */
export const WholeParfait = ({ foods, isDecoFlipped, height }: Props) => {
  const [first] = foods;
  if (first?.type === ParfaitFoodType.Combination) {
    const size = specialIn(first, height);
    const left = (glassOf(height).width - size.width) / 2;
    return (
      <View pointerEvents="none" style={glassOf(height)}>
        <CfImage uri={pictureOf(first)} {...size} style={[styles.special, { left }, size]} />
      </View>
    );
  }
  const crown = foods[6];
  return (
    <View pointerEvents="none" style={glassOf(height)}>
      <ParfaitGlass height={height} layers={foods.slice(0, 3)}>
        {foods.slice(3, 6).map((food, slot) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a scoop is its place
          <GlassPiece key={slot} food={food} place={scoopIn(slot, glassOf(height))} />
        ))}
      </ParfaitGlass>
      <View style={StyleSheet.absoluteFill}>
        <GlassFront height={height} />
      </View>
      {crown && <Decoration food={crown} height={height} isFlipped={isDecoFlipped} />}
    </View>
  );
};

const styles = StyleSheet.create({ special: { position: 'absolute', bottom: 0 } });
