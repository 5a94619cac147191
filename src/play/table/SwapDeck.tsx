import { useEffect, useImperativeHandle, useReducer, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { PictureSource } from '../../platform/contract';
import { Picture, Pictures } from '../../platform/pictures';
import { PlacedView, Views } from '../../platform/views';
import type { DeckProps } from './Deck';
import type { DeckHandle } from './DeckEntity';
import { TwoSides } from './TwoSides';

/** A Deck with two views, however many cards it has. All of them are as large as their entity. */
export const SwapDeck = ({ entity, cards, layer, animStyle, children }: DeckProps) => {
  const container = useRef<View>(null);
  const [sides] = useState(() => new TwoSides<PictureSource>(entity.picture));
  const [, drawAgain] = useReducer((count: number) => count + 1, 0);

  useImperativeHandle(
    (handle: DeckHandle<PictureSource> | null) => entity.setCmp(handle),
    () => ({
      get containerRef() {
        return container.current;
      },
      show: (picture) => {
        sides.ask(picture);
        drawAgain();
      },
    }),
  );
  useEffect(() => Views.place(container.current, { zIndex: layer }), [layer]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the cards are those of the show
  useEffect(() => Pictures.ahead(cards.map(({ picture }) => picture)), []);

  return (
    <PlacedView ref={container} at={{ ...entity.place, zIndex: layer }} pointerEvents="box-none">
      <Animated.View pointerEvents="none" style={[StyleSheet.absoluteFill, animStyle]}>
        {([0, 1] as const).map((side) => {
          const picture = sides.pictures[side];
          return (
            <View
              key={side}
              style={[StyleSheet.absoluteFill, { opacity: side === sides.seen ? 1 : 0 }]}
            >
              <Picture
                source={picture}
                fit="contain"
                style={StyleSheet.absoluteFill}
                onLoad={() => {
                  sides.load(side, picture);
                  drawAgain();
                }}
              />
            </View>
          );
        })}
      </Animated.View>
      {children}
    </PlacedView>
  );
};
