import { afterEatingMotions } from '../server/decor/wardrobe';
import { PetMotionType } from '../src/api/enums';
import type { PetMotion } from '../src/api/records';
import { SCREEN_HEIGHT as H } from '../src/kit/layout';
import { EatingTable, type TableSettings } from '../src/play/table/EatingTable';
import type { EdibleFood } from '../src/play/table/EdibleFood';
import { mayEnd } from '../src/play/table/mayEnd';

const FRAME = 50;
const PET = afterEatingMotions.map(
  ({ petMotionId: id }) => ({ id, type: PetMotionType.AfterEatingImage }) as PetMotion,
);

/** Where the pictures show them. A show may expect them a little higher or lower. */
const lipsOf = ({ x, y, width, height }: EatingTable['character']) => ({
  x: x - 0.05 * width,
  y: y + 0.08 * height,
});

/**
 * A finger brings one food after the other to the mouth that it is for, with its middle on the lips,
 * and stays there. Returns the table, and whether its show may end.
 */
export const eatUp = (
  foods: readonly EdibleFood[],
  settings: TableSettings,
  /** Where both eat out of one hand. */
  guest?: 'streamer' | 'pet',
) => {
  const table = new EatingTable(foods, settings, { onBite() {}, onEaten() {} }, PET);
  table.pet?.sit({ x: 0.35 * H, y: 0.5 * H, width: 0.13 * H, height: 0.13 * H });

  for (const served of table.foods) {
    served.isOpen = true;
    const hand = table.handFor(served);
    const isPets = guest === 'pet' || hand === table.petHand;
    const { x, y } = (isPets && table.pet?.mouthPosition) || lipsOf(table.character);
    for (let hold = 0; hold < 6 && !served.isEaten; hold += 1) {
      hand.pickFood(served, served.x, served.y);
      hand.moveFood(served, x, y + settings.lift * H);
      for (let ms = 0; ms < 6000 && hand.heldFood && !served.isEaten; ms += FRAME) {
        table.update(FRAME);
      }
      hand.unPickFood(served);
    }
  }
  for (let ms = 0; ms < 3000; ms += FRAME) table.update(FRAME);
  return { table, isOver: mayEnd({ ...table.state, isCheering: false }) };
};
