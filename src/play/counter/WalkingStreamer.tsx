import type { Ref } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useAuth } from '../../contexts/AuthContext';
import type { AnimStyle } from '../../kit/animate';
import { SCREEN_HEIGHT } from '../../kit/layout';
import {
  CharacterExpression,
  type CharacterExpressionHandle,
} from '../../kit/widgets/CharacterExpression';
import { Picture } from '../../platform/pictures';

/** A step in each of them. */
export const HOPS = {
  duration: 200,
  steps: [{ at: 0 }, { at: 0.5, y: -0.01 * SCREEN_HEIGHT }, { at: 1 }],
};

interface Props {
  face: Ref<CharacterExpressionHandle>;
  /** `HOPS` at work, while the streamer walks. */
  hops: AnimStyle;
}

/** The player's streamer on the way to a counter, over the whole parent. */
export const WalkingStreamer = ({ face, hops }: Props) => (
  <Animated.View style={[StyleSheet.absoluteFill, hops]}>
    <View style={[StyleSheet.absoluteFill, styles.mirrored]}>
      <Picture
        source={useAuth().userInfo.userCharacter.character.normalImage}
        fit="contain"
        style={StyleSheet.absoluteFill}
      />
      <CharacterExpression ref={face} />
    </View>
  </Animated.View>
);

const styles = StyleSheet.create({ mirrored: { transform: [{ scaleX: -1 }] } });
