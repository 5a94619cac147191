import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { timing } from '../../kit/animate';
import { between } from '../../kit/between';
import { useAnimatedValue } from '../../kit/hooks/useAnimatedValue';
import { useGlide } from '../../kit/hooks/useGlide';
import { SCREEN_HEIGHT } from '../../kit/layout';
import type { PictureSource } from '../../platform/contract';
import { Picture } from '../../platform/pictures';
import { TouchView } from '../../platform/TouchView';

interface Props {
  picture: PictureSource;
  isShown: boolean;
  /** How long it stays when it isn't wanted any more, in ms. */
  lingers?: number;
  /** Where it is held, and how large it is. */
  style: StyleProp<ViewStyle>;
  onTouch: () => void;
}

/** Somebody beside the streamer holds it into the picture from the left edge. */
export const HeldIntoPicture = ({ picture, isShown, lingers, style, onTouch }: Props) => {
  const slide = useGlide(isShown, { duration: 700, backDelay: lingers });
  const press = useAnimatedValue(0);
  const touch = () => {
    if (!isShown) return;
    press.setValue(0);
    timing(press, { toValue: 1, duration: 200 }).start();
    onTouch();
  };
  const transform = [
    { translateX: between(slide, [-0.2 * SCREEN_HEIGHT, 0]) },
    { scale: between(press, [1, 1.1, 1]) },
  ];
  return (
    <TouchView style={[styles.thing, style]} onTouchStart={touch}>
      <Animated.View style={[StyleSheet.absoluteFill, { transform }]}>
        <Picture source={picture} fit="contain" style={StyleSheet.absoluteFill} />
      </Animated.View>
    </TouchView>
  );
};

const styles = StyleSheet.create({ thing: { position: 'absolute', left: 0 } });
