import { ParfaitContainerType, ParfaitFoodType } from '../../api/enums';
import { ParfaitAPI } from '../../api/ParfaitAPI';
import type { ParfaitInfo, ParfaitInMaking } from '../../api/ParfaitInfo';

const { StackFloor1, StackFloor2, StackFloor3, FullToppingIceCreamScoop, Decorator } =
  ParfaitFoodType;
const WHOLE = [
  StackFloor1,
  StackFloor2,
  StackFloor3,
  FullToppingIceCreamScoop,
  FullToppingIceCreamScoop,
  FullToppingIceCreamScoop,
  Decorator,
];

/** From each stand something else. */
const foodsOf = ({ parfaitStands }: ParfaitInfo, count: number) => {
  const foods = parfaitStands
    .filter(({ type }) => type !== ParfaitContainerType.Combination)
    .flatMap(({ parfaitPlacements }) => parfaitPlacements)
    .flatMap(({ parfaitContainer }) => parfaitContainer.parfaitFoods);
  return WHOLE.slice(0, count).flatMap((wanted, i) => {
    const fitting = foods.filter(({ type }) => type === wanted);
    return fitting[i % fitting.length] ?? [];
  });
};

/** A parfait with so many of its seven foods. */
export const sampleParfait = (count: number) => async (): Promise<ParfaitInMaking> => {
  const { parfaitInfo } = await ParfaitAPI.getParfaitInfo();
  return {
    parfaitInfo,
    parfaitFoods: foodsOf(parfaitInfo, count),
    unlockedParfaitContainers: [],
  };
};

/** Whole, before the camera or after its show. */
export const finishedParfait = async () => {
  const { parfaitInfo, parfaitFoods } = await sampleParfait(7)();
  return {
    parfaitInfo,
    parfaitFoods,
    isDecoFlipped: false,
    numOfViewers: 1_204_518,
    unlockedParfaitContainers: [],
  };
};
