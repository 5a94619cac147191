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
  const [{ layers, ...handle }] = useState(() => {
    const faces: Face[] = [...EXPRESSIONS, 'defaultFace'];
    const layers = faces.map((face) => ({
      face,
      opacity: new Animated.Value(face === 'defaultFace' ? 1 : 0),
    }));
    const show = (shown?: Face) => {
      for (const { face, opacity } of layers) opacity.setValue(face === shown ? 1 : 0);
    };
    return {
      layers,
      showRandomExpression: () => show(EXPRESSIONS[Math.floor(Math.random() * EXPRESSIONS.length)]),
      showDefaultFace: () => show('defaultFace'),
      clearImages: () => show(),
    };
  });
  const { showRandomExpression } = handle;
  useImperativeHandle(ref, () => handle);
  useEffect(() => {
    if (intialRandomExpression) showRandomExpression();
  }, [intialRandomExpression, showRandomExpression]);

  return layers.map(({ face, opacity }) => (
    <Animated.View key={face} style={[StyleSheet.absoluteFill, { opacity }]}>
      <Picture source={ImageAssets[face]} style={styles.face} />
    </Animated.View>
  ));
};

const styles = StyleSheet.create({ face: { width: '100%', height: '100%' } });
