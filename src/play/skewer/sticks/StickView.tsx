import { type ReactNode, useImperativeHandle, useRef, useState } from 'react';
import { Animated, StyleSheet, type View, type ViewStyle } from 'react-native';
import { timing } from '../../../kit/animate';
import { between } from '../../../kit/between';
import { useAnimatedValue } from '../../../kit/hooks/useAnimatedValue';
import type { PictureSource } from '../../../platform/contract';
import { TouchView } from '../../../platform/TouchView';
import { PlacedView } from '../../../platform/views';
import { Deck } from '../../table/Deck';
import { PICKED_SCALE } from './HeldStick';
import type { SkewerStick, StickHandle } from './SkewerStick';
import { Wood, type WoodHandle } from './Wood';

interface Props {
  stick: SkewerStick;
  picture: PictureSource;
  /** False while nobody may take it. */
  isOpen?: boolean;
  /** How far beside the stick a finger may touch it. */
  margins: Pick<ViewStyle, 'top' | 'bottom' | 'left' | 'right'>;
  /** What hangs on the wood. */
  children?: ReactNode;
  /** Lies under each food. */
  shadow?: ReactNode;
}

/** A stick that a finger takes, with all that its foods look like until they are eaten. */
export const StickView = ({ stick, picture, isOpen = true, margins, children, shadow }: Props) => {
  const container = useRef<View>(null);
  const wood = useRef<WoodHandle>(null);
  const held = useAnimatedValue(0);
  const [place] = useState(stick.place);
  const { width, height } = stick;
  useImperativeHandle(
    (handle: StickHandle | null) => stick.setCmp(handle),
    () => ({
      get containerRef() {
        return container.current;
      },
      hold: (isHeld) => timing(held, { toValue: isHeld ? 1 : 0, duration: 100 }).start(),
      shorten: (length) => wood.current?.shorten(length),
    }),
  );
  return (
    <PlacedView ref={container} isOnePicture at={place}>
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          { transform: [{ scale: between(held, [1, PICKED_SCALE]) }] },
        ]}
      >
        <Wood ref={wood} picture={picture} size={{ width, height }} />
        {children}
        {stick.foods.map((food, i) => (
          <Deck
            key={food.foodIdx}
            entity={food}
            cards={food.pickedImages.map((bite) => ({ picture: bite, ...food.size }))}
            layer={i + 1}
          >
            {shadow}
          </Deck>
        ))}
        <TouchView
          slideOn
          style={[styles.grip, margins]}
          onTouchStart={({ x, y }) => isOpen && stick.pick(x, y)}
          onTouchMove={({ x, y }) => stick.move(x, y)}
          onTouchEnd={() => stick.unPick()}
        />
      </Animated.View>
    </PlacedView>
  );
};

const styles = StyleSheet.create({ grip: { position: 'absolute', zIndex: 10 } });
