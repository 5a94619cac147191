import { Animated } from 'react-native';
import type { KitchenFruit } from '../../../api/KitchenInfo';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import { FingerHint, PATIENCE } from '../../../kit/widgets/FingerHint';
import type { Loop, Point } from '../../../platform/contract';
import { Picture } from '../../../platform/pictures';
import { useLoop } from '../../../platform/useLoop';
import { ABOVE_FINGER } from '../threading/FruitMover';
import type { Stick } from '../threading/Stick';
import { TurningRing } from '../threading/TurningRing';
import { FRUIT_LIST_LEFT, FRUITS_PER_PAGE, type FruitListPlace } from './FruitList';

const DURATION = 3200;

/** The ring is there for as long as the finger holds a fruit. */
const RING: Loop = {
  duration: DURATION,
  steps: [
    { at: 0, opacity: 0 },
    { at: 0.1, opacity: 1 },
    { at: 0.85, opacity: 1 },
    { at: 0.95, opacity: 0 },
    { at: 1, opacity: 0 },
  ],
};

/** From a place in the list into the circle above the tip, and down onto the stick. */
const wayFrom = ({ x, y }: Point, stick: Stick, top: number): Loop => {
  const to = (belowTip: number) => ({
    x: stick.x - FRUIT_LIST_LEFT - x,
    y: stick.tipY + belowTip * SCREEN_HEIGHT + ABOVE_FINGER - top - y,
  });
  return {
    duration: DURATION,
    steps: [
      { at: 0, opacity: 0 },
      { at: 0.1, opacity: 1 },
      { at: 0.2, opacity: 1 },
      { at: 0.5, ...to(-0.08), opacity: 1 },
      { at: 0.6, ...to(-0.08), opacity: 1 },
      { at: 0.85, ...to(0.2), opacity: 1 },
      { at: 0.95, ...to(0.2), opacity: 0 },
      { at: 1, opacity: 0 },
    ],
  };
};

interface Props {
  fruits: readonly KitchenFruit[];
  list: FruitListPlace;
  stick: Stick;
  /** Whoever has just lost a fruit needn't hesitate first. */
  isAtOnce: boolean;
}

/** How a fruit gets onto the stick, shown with the first one that the player has. */
export const ThreadingHint = ({ fruits, list, stick, isAtOnce }: Props) => {
  const patience = isAtOnce ? 0 : PATIENCE;
  const ring = useLoop({ ...RING, delay: patience });
  const row = fruits.findIndex((fruit) => fruit.owned);
  const fruit = fruits[row];
  const at = {
    x: list.width / 2,
    y: ((row + 0.5) * list.height) / FRUITS_PER_PAGE,
  };
  if (!fruit || row >= FRUITS_PER_PAGE) return null;
  const side = (SCREEN_HEIGHT * fruit.size * stick.settings.fruitScale) / 1000;
  return (
    <>
      <Animated.View
        pointerEvents="none"
        style={[{ position: 'absolute', left: -FRUIT_LIST_LEFT, top: -list.top }, ring]}
      >
        <TurningRing stick={stick} />
      </Animated.View>
      <FingerHint at={at} move={wayFrom(at, stick, list.top)} patience={patience}>
        <Picture
          source={fruit.normalImage}
          fit="contain"
          style={{
            position: 'absolute',
            left: -side / 2,
            top: -ABOVE_FINGER - side / 2,
            width: side,
            height: side,
          }}
        />
      </FingerHint>
    </>
  );
};
