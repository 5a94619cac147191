import { ConvenienceAPI } from '../../../api/ConvenienceAPI';
import { DeliveryAPI } from '../../../api/DeliveryAPI';
import { CounterEatingType, EatingType } from '../../../api/enums';
import { LunchAPI, NORMAL_SCHOOL } from '../../../api/LunchAPI';
import { ParfaitAPI } from '../../../api/ParfaitAPI';
import { drawOne } from '../../../engine/draw';
import type { EdibleFood } from '../../../play/table/EdibleFood';

interface Mode {
  ask: () => Promise<readonly EdibleFood[]>;
  /** Of the food in each place. */
  eatingTypes: readonly number[];
}

const { Drink, Munched, Pieces, Whole } = EatingType;
const { Bitten } = CounterEatingType;

/** The games that eat at a table. */
export const MODES = {
  delivery: {
    ask: async () =>
      (await DeliveryAPI.getDeliveryFoodList({ currentTime: new Date().getHours() }))
        .deliveryFoodList,
    eatingTypes: [Drink, Munched, Whole],
  },
  lunch: {
    ask: async () =>
      (
        await LunchAPI.getLunchInfo({ lunchSchoolId: NORMAL_SCHOOL })
      ).lunchInfo.lunchSchool.lunchStands
        .flatMap(({ lunchMenus }) => lunchMenus)
        .flatMap(({ lunchFoods }) => lunchFoods),
    eatingTypes: [Drink, Munched, Bitten],
  },
  parfait: {
    ask: async () =>
      (await ParfaitAPI.getParfaitInfo()).parfaitInfo.parfaitStands
        .flatMap(({ parfaitPlacements }) => parfaitPlacements)
        .flatMap(({ parfaitContainer }) => parfaitContainer.parfaitFoods),
    eatingTypes: [Munched, Pieces, Bitten],
  },
  convenience: {
    ask: async () =>
      (await ConvenienceAPI.getConvenienceStands({})).convenienceStands
        .flatMap(({ convenienceRows }) => convenienceRows)
        .flatMap(({ conveniencePlacements }) => conveniencePlacements)
        .map(({ convenienceFood }) => convenienceFood),
    eatingTypes: [Drink, Munched, Pieces],
  },
} satisfies Record<string, Mode>;

export type ModeName = keyof typeof MODES;

/** One food for each place; none where the game has no food of that kind. */
export const playGroundFoods = async (mode: ModeName): Promise<(EdibleFood | undefined)[]> => {
  const { ask, eatingTypes }: Mode = MODES[mode];
  const foods = await ask();
  return eatingTypes.map((wanted) =>
    drawOne(foods.filter(({ eatingType }) => eatingType === wanted)),
  );
};
