import type { ReactNode } from 'react';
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

interface FurnitureProps {
  stand: Stand<unknown>;
  children: ReactNode;
}

/** A stand for whatever is placed in it. */
export const Furniture = ({ stand, children }: FurnitureProps) => {
  const { picture, things = [], width, height, marginLeft, marginBottom } = stand;
  return (
    <View style={{ width, height, marginLeft, marginBottom }}>
      <CfImage uri={picture} width={width} height={height} style={StyleSheet.absoluteFill} />
      {things.map(({ id, picture: look, ...box }) => (
        <CfImage key={id} uri={look} {...box} style={[styles.thing, box]} />
      ))}
      {children}
    </View>
  );
};

/** A stand with dishes to take helpings from. */
export const StandCmp = <Food,>({ counter, stand, wantedId }: Props<Food>) => {
  return (
    <Furniture stand={stand}>
      {stand.containers.map((container) => (
        <ContainerCmp
          key={container.id}
          counter={counter}
          container={container}
          isWanted={container.id === wantedId}
        />
      ))}
    </Furniture>
  );
};

const styles = StyleSheet.create({ thing: { position: 'absolute', pointerEvents: 'none' } });
