import { Animated, StyleSheet, type ViewStyle } from 'react-native';
import { ImageAssets } from '../../kit/ImageAssets';
import type { Loop } from '../../platform/contract';
import { Picture } from '../../platform/pictures';
import { useLoop } from '../../platform/useLoop';
import type { Face } from './faces';
import type { PartKey, PlacedPart } from './mascotParts';

/** How a hand swings, in degrees, and the point that it hangs on. */
interface Swing {
  from: number;
  to: number;
  origin: string;
}

type Arms = { readonly [Key in PartKey]?: Swing };

export const HANGING: Arms = {
  left_hand: { from: 0, to: 10, origin: '50% 10%' },
  right_hand: { from: 0, to: -10, origin: '50% 10%' },
};

/** For whatever is held out to him. */
export const RAISED: Arms = {
  left_hand: { from: 30, to: 45, origin: '50% 0%' },
  right_hand: { from: -30, to: -45, origin: '50% 0%' },
};

const swinging = ({ from, to }: Swing): Loop => ({
  duration: 2400,
  steps: [from, to, from].map((rotation, i) => ({ at: i / 2, rotation })),
});

interface PartProps {
  place: PlacedPart;
  feature?: Face[PartKey];
  swing?: Swing;
}

const Part = ({ place, feature, swing }: PartProps) => {
  const { part, left, top, width, height } = place;
  const loop = useLoop(swing ? swinging(swing) : false);
  if (feature === null) return null;
  const shown = feature ?? { image: part.image, width, height };
  const at: ViewStyle = {
    left: left + (width - shown.width) / 2,
    top: top + (height - shown.height) / 2,
    width: shown.width,
    height: shown.height,
    transformOrigin: swing?.origin,
  };
  return (
    <Animated.View style={[styles.part, at, loop]}>
      <Picture source={ImageAssets[shown.image]} fit="contain" style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
};

interface Props {
  /** From `placeParts`. */
  parts: readonly PlacedPart[];
  face?: Face;
  arms?: Arms;
}

/** The mascot as the player has put him together. */
export const PuzzleMascot = ({ parts, face = {}, arms = {} }: Props) => {
  // What he looks like now lies over all that he was made of.
  const [own, changed] = [
    parts.filter(({ part }) => !face[part.key]),
    parts.filter(({ part }) => face[part.key]),
  ];
  return [...own, ...changed].map((place) => {
    const { key } = place.part;
    return <Part key={key} place={place} feature={face[key]} swing={arms[key]} />;
  });
};

const styles = StyleSheet.create({ part: { position: 'absolute' } });
