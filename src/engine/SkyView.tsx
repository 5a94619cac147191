import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { FlyerHandle, PictureSource } from '../platform/contract';
import { Flyer } from '../platform/Flyer';
import { Picture } from '../platform/pictures';
import type { FlightPath, Sky } from './Sky';

interface FlightProps<Look extends PictureSource> {
  path: FlightPath<Look>;
  draw: (look: Look) => ReactNode;
}

/** Drawn anew only when something else flies by. */
const FlightView = <Look extends PictureSource>({ path, draw }: FlightProps<Look>) => {
  const flyer = useRef<FlyerHandle>(null);
  const [shown, setShown] = useState({ look: path.look });
  useEffect(() => {
    path.setCmp({
      play(look, flight, from) {
        setShown((last) => (last.look === look ? last : { look }));
        flyer.current?.play(flight, from);
      },
      stop: () => flyer.current?.stop(),
    });
    return () => path.setCmp(null);
  }, [path]);
  return <Flyer ref={flyer}>{shown.look !== undefined && draw(shown.look)}</Flyer>;
};

interface SkyViewProps<Look extends PictureSource> {
  sky: Sky<Look>;
  /** What fills a thing's box: its picture, unless said. */
  draw?: (look: Look) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

const drawPicture = (picture: PictureSource) => (
  <Picture source={picture} fit="contain" style={StyleSheet.absoluteFill} />
);

/** Shows what flies in a sky, over its whole parent. Touches pass through. */
export const SkyView = <Look extends PictureSource>({
  sky,
  draw = drawPicture,
  style,
}: SkyViewProps<Look>) => {
  useEffect(() => sky.open(), [sky]);
  return (
    <View pointerEvents="none" style={[StyleSheet.absoluteFill, style]}>
      {sky.paths.map((path, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the paths never change places
        <FlightView key={i} path={path} draw={draw} />
      ))}
    </View>
  );
};
