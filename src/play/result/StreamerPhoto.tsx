import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAuth } from '../../contexts/AuthContext';
import type { PictureSource } from '../../platform/contract';
import { Picture } from '../../platform/pictures';

interface Props {
  width: number;
  height: number;
  background: PictureSource;
  /** The streamer's square, in shares of the photo's height. One of the faces is drawn by lot. */
  streamer: { top: number; size: number; faces: readonly PictureSource[] };
  /** In shares of the photo's height, and as wide as the photo. */
  desk: { top: number; height: number; picture: PictureSource };
  /** Stands between the streamer and the desk, such as the pet on its chair. */
  behindDesk?: ReactNode;
  /** What was eaten, and whatever lies over the picture. */
  children?: ReactNode;
}

/** The player's streamer at a desk, as the result of a show remembers them. */
export const StreamerPhoto = ({
  width,
  height,
  background,
  streamer,
  desk,
  behindDesk,
  children,
}: Props) => {
  const { normalImage } = useAuth().userInfo.userCharacter.character;
  const { faces } = streamer;
  const [face] = useState(() => faces[Math.floor(Math.random() * faces.length)]);
  const side = streamer.size * height;
  const square = {
    position: 'absolute',
    top: streamer.top * height,
    left: (width - side) / 2,
    width: side,
    height: side,
  } as const;
  return (
    <View style={{ width, height, overflow: 'hidden' }}>
      <Picture source={background} style={StyleSheet.absoluteFill} />
      <Picture source={normalImage} fit="contain" style={square} />
      <Picture source={face} fit="contain" style={square} />
      {behindDesk}
      <Picture
        source={desk.picture}
        style={{
          position: 'absolute',
          top: desk.top * height,
          left: 0,
          width,
          height: desk.height * height,
        }}
      />
      {children}
    </View>
  );
};
