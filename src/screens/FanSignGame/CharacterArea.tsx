import { StyleSheet } from 'react-native';
import { useAuth } from '../../contexts/AuthContext';
import { centred } from '../../kit/centred';
import { ImageAssets } from '../../kit/ImageAssets';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';
import type { PictureSource } from '../../platform/contract';
import { Picture } from '../../platform/pictures';

interface Props {
  /** In stage heights, from the top. */
  top: { streamer: number; table: number; items: number };
  table: { width: number; height: number };
  face: PictureSource;
}

const ITEMS_RATIO = 5.626373626373627;

/** The streamer behind the table where the signing goes on. */
export const CharacterArea = ({ top, table, face }: Props) => {
  const { normalImage } = useAuth().userInfo.userCharacter.character;
  const streamer = centred(top.streamer, 0.28, 1);
  return (
    <>
      <Picture source={normalImage} fit="contain" style={streamer} />
      <Picture source={face} fit="contain" style={streamer} />
      <Picture
        source={ImageAssets.fanSignTable}
        fit="cover"
        style={[
          styles.table,
          { left: (SCREEN_WIDTH - table.width) / 2, top: top.table * SCREEN_HEIGHT, ...table },
        ]}
      />
      <Picture
        source={ImageAssets.fanSignTableItems}
        fit="contain"
        style={centred(top.items, 0.1, ITEMS_RATIO)}
      />
    </>
  );
};

const styles = StyleSheet.create({ table: { position: 'absolute' } });
