import { expect } from 'vitest';
import { afterEatingMotions } from '../server/decor/wardrobe';
import { PetMotionType } from '../src/api/enums';
import type { PetMotion } from '../src/api/records';
import { SCREEN_HEIGHT as H } from '../src/kit/layout';
import { EatingTable, type TableSettings } from '../src/play/table/EatingTable';
import type { EdibleFood } from '../src/play/table/EdibleFood';
import { mayEnd } from '../src/play/table/mayEnd';
import type { TableFoodEntity } from '../src/play/table/TableFoodEntity';

const FRAME = 50;
const PET = afterEatingMotions.map(
  ({ petMotionId: id }) => ({ id, type: PetMotionType.AfterEatingImage }) as PetMotion,
);

/** Where the pictures show them. A show may expect them a little higher or lower. */
const lipsOf = ({ x, y, width, height }: EatingTable['character']) => ({
  x: x - 0.05 * width,
  y: y + 0.08 * height,
});

/** A finger brings a food to a mouth, the streamer's unless it is said, and stays there until it is eaten up. */
export const feed = (
  table: EatingTable,
  served: TableFoodEntity,
  lift: number,
  update = (ms: number) => table.update(ms),
  { x, y } = lipsOf(table.character),
) => {
  const hand = table.handFor(served);
  served.isOpen = true;
  for (let hold = 0; hold < 6 && !served.isEaten; hold += 1) {
    hand.pickFood(served, served.x, served.y);
    hand.moveFood(served, x, y + lift * H);
    for (let ms = 0; ms < 6000 && hand.heldFood && !served.isEaten; ms += FRAME) update(FRAME);
    hand.unPickFood(served);
  }
};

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
  // What nobody can eat isn't served.
  expect(table.foods).toHaveLength(foods.length);
  table.pet?.sit({ x: 0.35 * H, y: 0.5 * H, width: 0.13 * H, height: 0.13 * H });

  for (const served of table.foods) {
    const isPets = guest === 'pet' || table.handFor(served) === table.petHand;
    feed(
      table,
      served,
      settings.lift,
      undefined,
      (isPets && table.pet?.mouthPosition) || undefined,
    );
  }
  for (let ms = 0; ms < 3000; ms += FRAME) table.update(FRAME);
  return { table, isOver: mayEnd({ ...table.state, isCheering: false }) };
};
