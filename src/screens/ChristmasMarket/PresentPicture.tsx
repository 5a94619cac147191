import { StyleSheet } from 'react-native';
import { SCREEN_HEIGHT } from '../../kit/layout';
import { cfImage } from '../../kit/utils/cfImage';
import { CfImage } from '../../kit/widgets/CfImage';

/** Boxes and cards are drawn in several sizes. Fetched in one, they are there when the show begins. */
const SIZE = { width: 0.32 * SCREEN_HEIGHT, height: 0.32 * SCREEN_HEIGHT };

export const presentPicture = (uri: string) => cfImage(uri, SIZE);

/** A part of the present. It fills its parent. */
export const PresentPicture = ({ uri }: { uri: string }) => (
  <CfImage uri={uri} {...SIZE} style={StyleSheet.absoluteFill} />
);
