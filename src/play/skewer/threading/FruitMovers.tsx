import { useSounds } from '../../../kit/hooks/useSounds';
import { FruitMoverCmp } from './FruitMoverCmp';
import type { KitchenManager } from './KitchenManager';

/** All fruits that are on the stick or on their way there. */
export const FruitMovers = ({ kitchenManager }: { kitchenManager: KitchenManager }) => {
  const sounds = useSounds({ select: 'fruit_select.mp3', enter: 'stick_enter.mp3' });
  return kitchenManager.fruitMovers.map((mover, i) => (
    <FruitMoverCmp
      // biome-ignore lint/suspicious/noArrayIndexKey: a mover is its place on the stick
      key={i}
      ref={(cmp) => mover.setCmp(cmp)}
      fruitMover={mover}
      place={i + 1}
      fruitSelectSound={sounds.select}
      stickEnterSound={sounds.enter}
    />
  ));
};
