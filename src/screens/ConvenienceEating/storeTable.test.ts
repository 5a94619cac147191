import { expect, it } from 'vitest';
import { afterEatingMotions } from '../../../server/decor/wardrobe';
import { foodCalled } from '../../../server/store/foods';
import { larder } from '../../../server/store/larder';
import { ConvenienceFoodSizeType, PetMotionType } from '../../api/enums';
import type { PetMotion } from '../../api/records';
import { SCREEN_HEIGHT as H } from '../../kit/layout';
import { EatingTable } from '../../play/table/EatingTable';
import { mayEnd } from '../../play/table/mayEnd';
import { storeTable } from './storeTable';

const FRAME = 50;
const PET = afterEatingMotions.map(
  ({ petMotionId: id }) => ({ id, type: PetMotionType.AfterEatingImage }) as PetMotion,
);

it.each(larder.map(({ picture }) => picture))(
  '%s can be eaten up wherever it stands, by a finger that brings it to the mouth and stays',
  (picture) => {
    const food = foodCalled(picture);
    const isBig = food.sizeType === ConvenienceFoodSizeType.Big;
    const foods = Array(isBig ? 1 : 5).fill(food);
    const settings = storeTable(foods);
    const table = new EatingTable(foods, settings, { onBite() {}, onEaten() {} }, PET);
    table.pet?.sit({ x: 0.35 * H, y: 0.5 * H, width: 0.13 * H, height: 0.13 * H });

    for (const served of table.foods) {
      served.isOpen = true;
      const hand = table.handFor(served);
      const eater = hand === table.petHand ? table.pet : table.character;
      const { x, y } = eater?.mousePosition ?? served;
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
    expect(mayEnd({ ...table.state, isCheering: false })).toBe(true);
  },
);
