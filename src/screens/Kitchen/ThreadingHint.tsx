import type { KitchenFruit } from '../../api/KitchenInfo';
import { SCREEN_HEIGHT } from '../../kit/layout';
import { FingerHint } from '../../kit/widgets/FingerHint';
import type { Loop, Point } from '../../platform/contract';
import { Picture } from '../../platform/pictures';
import { FRUIT_LIST_LEFT, FRUITS_PER_PAGE } from '../../play/skewer/fruits/FruitList';
import { ABOVE_FINGER } from '../../play/skewer/threading/FruitMover';
import { FRUIT_LIST_HEIGHT, FRUIT_LIST_TOP, FRUIT_LIST_WIDTH, THREADING } from './constants';

const { x: STICK, y, height } = THREADING.stick;
const TIP = y - height / 2;

/** From a place in the list into the circle above the tip, and down onto the stick. */
const wayFrom = ({ x, y }: Point): Loop => {
  const to = (fruitY: number) => ({
    x: STICK - FRUIT_LIST_LEFT - x,
    y: fruitY + ABOVE_FINGER - FRUIT_LIST_TOP - y,
  });
  return {
    duration: 3200,
    steps: [
      { at: 0, opacity: 0 },
      { at: 0.1, opacity: 1 },
      { at: 0.2, opacity: 1 },
      { at: 0.5, ...to(TIP - 0.08 * SCREEN_HEIGHT), opacity: 1 },
      { at: 0.6, ...to(TIP - 0.08 * SCREEN_HEIGHT), opacity: 1 },
      { at: 0.85, ...to(TIP + 0.2 * SCREEN_HEIGHT), opacity: 1 },
      { at: 0.95, ...to(TIP + 0.2 * SCREEN_HEIGHT), opacity: 0 },
      { at: 1, opacity: 0 },
    ],
  };
};

/** How a fruit gets onto the stick, shown with the first one that the player has. */
export const ThreadingHint = ({ fruits }: { fruits: readonly KitchenFruit[] }) => {
  const row = fruits.findIndex((fruit) => fruit.owned);
  const fruit = fruits[row];
  const at = {
    x: FRUIT_LIST_WIDTH / 2,
    y: ((row + 0.5) * FRUIT_LIST_HEIGHT) / FRUITS_PER_PAGE,
  };
  if (!fruit || row >= FRUITS_PER_PAGE) return null;
  const side = (SCREEN_HEIGHT * fruit.size) / 1000;
  return (
    <FingerHint at={at} move={wayFrom(at)}>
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
  );
};
