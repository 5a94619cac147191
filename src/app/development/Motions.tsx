import { Animated, StyleSheet } from 'react-native';
import { useFadeInAndUpAnimation } from '../../kit/hooks/useFadeInAndUpAnimation';
import { useJumpAnimation } from '../../kit/hooks/useJumpAnimation';
import { usePulseAnimation } from '../../kit/hooks/usePulseAnimation';
import { useRotationWiggle } from '../../kit/hooks/useRotationWiggle';
import { ImageAssets } from '../../kit/ImageAssets';
import { SCREEN_HEIGHT } from '../../kit/layout';
import { Picture } from '../../platform/pictures';
import { Button } from './Button';
import { Row } from './Row';

/** What moves by itself. */
export const Motions = () => {
  const pulse = usePulseAnimation({ duration: 700, targetScale: 1.1 });
  const jump = useJumpAnimation({ duration: 150 });
  const wiggle = useRotationWiggle({
    rotationDegrees: 15,
    pivot: { x: 0, y: 25 },
    duration: 600,
  });
  const rise = useFadeInAndUpAnimation({
    duration: 600,
    initialPosition: 0.05 * SCREEN_HEIGHT,
  });
  const start = () => {
    pulse.showPulseAnim();
    jump.startJumpAnim();
    wiggle.startRotationWiggleAnim();
    rise.showFadeInAndUpAnim();
  };
  const stop = () => {
    pulse.stopPulseAnim();
    jump.resetJumpAnim();
    wiggle.resetRotationWiggleAnim();
  };
  return (
    <Row>
      {[
        { name: 'pulse', style: pulse.pulseAnimStyle },
        { name: 'jump', style: jump.jumpAnimStyle },
        { name: 'wiggle', style: wiggle.rotationWiggleAnimStyle },
        { name: 'rise', style: rise.fadeInAndUpAnimStyle },
      ].map(({ name, style }) => (
        <Animated.View key={name} style={style}>
          <Picture source={ImageAssets.heart} fit="contain" style={styles.heart} />
        </Animated.View>
      ))}
      <Button text="Start" onPress={start} />
      <Button text="Stop" onPress={stop} />
    </Row>
  );
};

const styles = StyleSheet.create({ heart: { width: 36, height: 36 } });
