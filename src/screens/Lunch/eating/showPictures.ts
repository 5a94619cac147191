import type { FilledTray } from '../../../api/LunchInfo';
import { listOf } from '../../../play/table/EdibleFood';
import { flattenTray } from './lunchTable';

/** What has to be there when the show opens. */
export const scenePictures = (tray: FilledTray): (string | undefined)[] => {
  const { eatingBgImage, eatingDeskImage, trayImage } = tray.lunchInfo.lunchSchool;
  const foods = flattenTray({ ...tray, rainbowFoods: [] }).flatMap((food) => food ?? []);
  return [
    eatingBgImage,
    eatingDeskImage,
    trayImage,
    ...foods.map(({ foodBoxImage, pickedImage }) => listOf(foodBoxImage || pickedImage)[0]),
  ];
};

/** That, and what the first bites show. For the steps before, so that nobody has to wait. */
export const showPictures = (tray: FilledTray): (string | null | undefined)[] => [
  ...scenePictures(tray),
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
