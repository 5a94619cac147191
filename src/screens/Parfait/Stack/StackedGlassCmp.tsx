import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ParfaitFood } from '../../../api/ParfaitFood';
import { CfImage } from '../../../kit/widgets/CfImage';
import { FadeIn } from '../../../kit/widgets/FadeIn';
import { PlacedView } from '../../../platform/views';
import { STACKED } from '../glass/geometry';
import { GlassFront, ParfaitGlass } from '../glass/ParfaitGlass';
import { pictureOf } from '../glass/pictureOf';
import type { StackedGlass } from './StackedGlass';

const { width, height } = STACKED;

/** Each layer falls onto those below it. */
export const StackedGlassCmp = ({ glass }: { glass: StackedGlass }) => {
  const container = useRef<View>(null);
  const [foods, setFoods] = useState<readonly ParfaitFood[]>([]);
  useLayoutEffect(() => {
    glass.setCmp({ containerRef: container.current, layer: setFoods });
    return () => glass.setCmp(null);
  }, [glass]);
  return (
    <PlacedView ref={container} at={glass.place} pointerEvents="none">
      <ParfaitGlass height={height} layers={[]} hasCream={false}>
        {foods.map((food, floor) => (
          <FadeIn
            // biome-ignore lint/suspicious/noArrayIndexKey: a layer is its floor
            key={floor}
            duration={400}
            rise={-0.1 * height}
            style={StyleSheet.absoluteFill}
          >
            <CfImage uri={pictureOf(food)} width={width} height={height} style={STACKED} />
          </FadeIn>
        ))}
      </ParfaitGlass>
      <View style={StyleSheet.absoluteFill}>
        <GlassFront height={height} hasCream={false} />
      </View>
    </PlacedView>
  );
};
