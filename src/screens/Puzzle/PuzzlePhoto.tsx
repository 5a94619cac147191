import { StyleSheet } from 'react-native';
import { Picture } from '../../platform/pictures';
import { ASSET_HOST } from '../../platform/settings';
import { PANE, SouvenirPhoto } from '../../play/result/SouvenirPhoto';
import { type PuzzlePiecePosition, placeParts } from './mascotParts';
import { PuzzleMascot } from './PuzzleMascot';

const OUTINGS = ['blossom', 'shore', 'harvest', 'winter', 'candy-land', 'dreams', 'fair', 'reef'];

/** Where he is taken this time: the photo's background. */
export const drawOuting = () =>
  `${ASSET_HOST}/content/puzzle/card-${OUTINGS[Math.floor(Math.random() * OUTINGS.length)]}.webp`;

interface Props {
  positions: readonly PuzzlePiecePosition[];
  outing: string;
}

/** The mascot on an outing. */
export const PuzzlePhoto = ({ positions, outing }: Props) => {
  const at = { x: PANE.width / 2, y: 0.51 * PANE.frame };
  return (
    <SouvenirPhoto top={0.1}>
      <Picture source={outing} style={StyleSheet.absoluteFill} />
      <PuzzleMascot parts={placeParts(positions, { key: 'body', at, scale: 0.63 })} />
    </SouvenirPhoto>
  );
};
