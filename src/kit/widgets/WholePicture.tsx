import { StyleSheet } from 'react-native';
import type { PictureSource } from '../../platform/contract';
import { Picture } from '../../platform/pictures';
import { usePictures } from '../hooks/usePictures';
import { FadeIn } from './FadeIn';

interface Props {
  source: PictureSource;
}

/** Fills its parent once all of it is there: a slow line would else paint it from top to bottom. */
export const WholePicture = ({ source }: Props) =>
  usePictures([source]) && (
    <FadeIn duration={200} style={StyleSheet.absoluteFill}>
      <Picture source={source} style={StyleSheet.absoluteFill} />
    </FadeIn>
  );
