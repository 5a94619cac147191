import { StyleSheet } from 'react-native';
import type { Background } from '../../api/records';
import { SCREEN_HEIGHT } from '../../kit/layout';
import { FairyLights } from '../../kit/widgets/FairyLights';
import { onPicture } from './onPicture';

const SIZE = 0.055 * SCREEN_HEIGHT;

/** The lamps of the room, where its picture has them. */
export const RoomLights = ({ lights = [] }: Pick<Background, 'lights'>) => (
  <FairyLights lights={lights.map(([x, y]) => onPicture(x, y))} size={SIZE} style={styles.top} />
);

const styles = StyleSheet.create({ top: { height: 0.25 * SCREEN_HEIGHT } });
