import { type Ref, useImperativeHandle, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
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

export interface CharacterExpressionHandle {
  showRandomExpression: () => void;
  showDefaultFace: () => void;
  clearImages: () => void;
}

export interface CharacterExpressionProps {
  intialRandomExpression?: boolean;
  ref?: Ref<CharacterExpressionHandle>;
}

/** A face over the character's picture, which it has to fill exactly. */
export const CharacterExpression = ({ intialRandomExpression, ref }: CharacterExpressionProps) => {
  const random = () => EXPRESSIONS[Math.floor(Math.random() * EXPRESSIONS.length)];
  const [face, setFace] = useState<(typeof EXPRESSIONS)[number] | 'defaultFace' | undefined>(
    intialRandomExpression ? random() : 'defaultFace',
  );
  useImperativeHandle(ref, () => ({
    showRandomExpression: () => setFace(random()),
    showDefaultFace: () => setFace('defaultFace'),
    clearImages: () => setFace(undefined),
  }));
  return face && <Image source={ImageAssets[face]} style={StyleSheet.absoluteFill} />;
};
