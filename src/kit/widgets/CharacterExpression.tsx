import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Picture } from '../../platform/pictures';
import { ImageAssets } from '../ImageAssets';

const EXPRESSIONS = [
  'photoFace2',
  'photoFace3',
  'photoFace4',
  'inhaleFace2',
  'lovelyFace',
  'photoFace1',
  'shineFace',
] as const;

const anyOf = <Item,>(items: readonly Item[]) => items[Math.floor(Math.random() * items.length)];

type Face = (typeof EXPRESSIONS)[number] | 'defaultFace';

export interface CharacterExpressionHandle {
  showRandomExpression: () => void;
  showDefaultFace: () => void;
  clearImages: () => void;
}

interface CharacterExpressionProps {
  intialRandomExpression?: boolean;
  ref?: Ref<CharacterExpressionHandle>;
}

/** Faces to lay over the character's picture, one at a time. All are mounted, so that none comes late. */
export const CharacterExpression = ({
  intialRandomExpression = false,
  ref,
}: CharacterExpressionProps) => {
  const [{ layers, noteArrival, showAnyExpression, ...handle }] = useState(() => {
    const faces: Face[] = [...EXPRESSIONS, 'defaultFace'];
    const layers = faces.map((face) => ({
      face,
      opacity: new Animated.Value(face === 'defaultFace' ? 1 : 0),
    }));
    const arrived = new Set<Face>();
    const show = (shown?: Face) => {
      for (const { face, opacity } of layers) opacity.setValue(face === shown ? 1 : 0);
    };
    return {
      layers,
      noteArrival: (face: Face) => arrived.add(face),
      showAnyExpression: () => show(anyOf(EXPRESSIONS)),
      // On a slow line, some are still on their way.
      showRandomExpression: () =>
        show(anyOf(EXPRESSIONS.filter((face) => arrived.has(face))) ?? 'defaultFace'),
      showDefaultFace: () => show('defaultFace'),
      clearImages: () => show(),
    };
  });
  useImperativeHandle(ref, () => handle);
  useEffect(() => {
    if (intialRandomExpression) showAnyExpression();
  }, [intialRandomExpression, showAnyExpression]);

  return layers.map(({ face, opacity }) => (
    <Animated.View key={face} style={[StyleSheet.absoluteFill, { opacity }]}>
      <Picture source={ImageAssets[face]} onLoad={() => noteArrival(face)} style={styles.face} />
    </Animated.View>
  ));
};

const styles = StyleSheet.create({ face: { width: '100%', height: '100%' } });
