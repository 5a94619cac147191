import type { FilledTray } from '../../../api/LunchInfo';
import { listOf } from '../../../play/table/EdibleFood';
import { flattenTray } from './lunchTable';

/** What the show opens with, and what the first bites show. */
export const showPictures = (tray: FilledTray): (string | null | undefined)[] => {
  const { eatingBgImage, eatingDeskImage, trayImage } = tray.lunchInfo.lunchSchool;
  const served = flattenTray({ ...tray, rainbowFoods: [] }).flatMap((food) => food ?? []);
  return [
    eatingBgImage,
    eatingDeskImage,
    trayImage,
    ...served.map(({ foodBoxImage, pickedImage }) => listOf(foodBoxImage || pickedImage)[0]),
    ...flattenTray(tray).flatMap((food) =>
      food
        ? [
            food.beforeEatingImage,
            food.chewingImage,
            food.afterEatingImage,
            listOf(food.pickedImage)[0],
          ]
        : [],
    ),
  ];
};
