import { type ReactNode, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, StyleSheet, type View } from 'react-native';
import type { AnimStyle } from '../../kit/animate';
import { CfImage } from '../../kit/widgets/CfImage';
import type { PictureSource } from '../../platform/contract';
import { Picture } from '../../platform/pictures';
import { PlacedView, Views } from '../../platform/views';
import type { DeckEntity, DeckHandle } from './DeckEntity';

/** A picture and how it lies in the entity's box. */
export interface Card {
  picture: PictureSource;
  left?: number;
  top?: number;
  width: number;
  height: number;
}

export interface DeckProps {
  entity: DeckEntity;
  cards: readonly Card[];
  /** Its level among its neighbours. */
  layer: number;
  /** How the pictures come in. */
  animStyle?: AnimStyle;
  children?: ReactNode;
}

/** Nobody sees it, but `isSeen` of `pictureRequests.ts` takes it for seen, so that it is fetched first. */
const ASKED_FOR = 0.01;

/**
 * All pictures are there from the start: a bite must never wait for one to load. In a tunnel the last one
 * stays until the next has come.
 */
export const Deck = ({ entity, cards, layer, animStyle, children }: DeckProps) => {
  const container = useRef<View>(null);
  const wanted = useRef(entity.picture);
  const shown = useRef(entity.picture);
  const [arrived] = useState(() => new Set<PictureSource | null>([null, entity.picture]));
  const [views] = useState(() => new Map<PictureSource | null, View | null>());
  const deck = [...new Map(cards.map((card) => [card.picture, card])).values()];

  const opacityOf = (picture: PictureSource | null) => {
    if (picture === shown.current) return 1;
    return picture === wanted.current ? ASKED_FOR : 0;
  };
  const show = (picture: PictureSource | null) => {
    const before = [wanted.current, shown.current];
    wanted.current = picture;
    // What has no card will never come.
    if (arrived.has(picture) || !picture || !views.get(picture)) shown.current = picture;
    for (const one of [...before, picture])
      Views.place(views.get(one), { opacity: opacityOf(one) });
  };
  const noteArrival = (picture: PictureSource) => {
    arrived.add(picture);
    if (picture === wanted.current) show(picture);
  };

  useImperativeHandle(
    (handle: DeckHandle<PictureSource> | null) => entity.setCmp(handle),
    () => ({
      get containerRef() {
        return container.current;
      },
      show,
    }),
  );
  useEffect(() => Views.place(container.current, { zIndex: layer }), [layer]);

  return (
    <PlacedView ref={container} at={{ ...entity.place, zIndex: layer }} pointerEvents="box-none">
      <Animated.View pointerEvents="none" style={[StyleSheet.absoluteFill, animStyle]}>
        {deck.map(({ picture, ...box }) => (
          <PlacedView
            key={String(picture)}
            ref={(view) => {
              views.set(picture, view);
            }}
            at={{ ...box, opacity: opacityOf(picture) }}
          >
            {typeof picture === 'string' ? (
              <CfImage
                uri={picture}
                width={box.width}
                height={box.height}
                onLoad={() => noteArrival(picture)}
                style={styles.picture}
              />
            ) : (
              <Picture
                source={picture}
                fit="contain"
                onLoad={() => noteArrival(picture)}
                style={styles.picture}
              />
            )}
          </PlacedView>
        ))}
      </Animated.View>
      {children}
    </PlacedView>
  );
};

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });
