import { MiniMartAPI } from '../../api/MiniMartAPI';
import type { MiniMartFood } from '../../api/MiniMartInfo';

/** Five foods that are eaten in different ways. Two of them were made in the basket. */
export const sampleBasket = async () => {
  const { miniMartInfo } = await MiniMartAPI.getMiniMartInfo({});
  const { miniMartStands, miniMartRecipes } = miniMartInfo;
  const snacks = miniMartStands.flatMap(({ miniMartPlacements }) =>
    miniMartPlacements.flatMap(({ miniMartContainer }) => miniMartContainer.miniMartFood ?? []),
  );
  const made = miniMartRecipes.map(({ miniMartFood }) => miniMartFood);
  const miniMartFoods = [made[9], snacks[4], snacks[27], snacks[2], made[8]].filter(
    (food): food is MiniMartFood => food !== undefined,
  );
  return { miniMartFoods, miniMartInfo };
};
