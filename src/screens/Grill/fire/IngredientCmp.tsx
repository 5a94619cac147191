import { useRef } from 'react';
import { StyleSheet, type View } from 'react-native';
import { ActorCmp } from '../../../engine/ActorCmp';
import { TouchView } from '../../../platform/TouchView';
import { PlacedView } from '../../../platform/views';
import type { IngredientEntity } from './IngredientEntity';

export const IngredientCmp = ({ ingredient }: { ingredient: IngredientEntity }) => {
  const at = useRef(ingredient.place);
  return (
    <PlacedView
      ref={(view: View | null) => ingredient.setCmp(view && { containerRef: view })}
      isOnePicture
      at={at.current}
    >
      <TouchView
        style={StyleSheet.absoluteFill}
        onTouchStart={(at) => ingredient.touch(at)}
        onTouchMove={(at) => ingredient.move(at)}
        onTouchEnd={() => ingredient.release()}
      >
        <ActorCmp actor={ingredient.food} pictures={ingredient.food.pictures} />
      </TouchView>
    </PlacedView>
  );
};
