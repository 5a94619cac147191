import { StyleSheet, View } from 'react-native';
import { CfImage } from '../../kit/widgets/CfImage';
import type { Stand } from './Container';
import { ContainerCmp } from './ContainerCmp';
import type { Counter } from './Counter';

interface Props<Food> {
  counter: Pick<Counter<Food, never>, 'take' | 'move' | 'release'>;
  stand: Stand<Food>;
  wantedId?: number;
}

/** A piece of furniture with its dishes. */
export const StandCmp = <Food,>({ counter, stand, wantedId }: Props<Food>) => {
  const { picture, containers, width, height, marginLeft, marginBottom } = stand;
  return (
    <View style={{ width, height, marginLeft, marginBottom }}>
      <CfImage uri={picture} width={width} height={height} style={StyleSheet.absoluteFill} />
      {containers.map((container) => (
        <ContainerCmp
          key={container.id}
          counter={counter}
          container={container}
          isWanted={container.id === wantedId}
        />
      ))}
    </View>
  );
};
