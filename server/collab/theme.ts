import type { CollabTheme } from '../../src/api/CollabAPI';
import { sugarScreenOf, themePicture } from '../kitchen/skewerThemes';

/** A look of the skewer's screens, as the show with a guest names its parts. */
export const collabTheme = (name: string): CollabTheme => {
  const picture = themePicture(name);
  const { background, gasStoveButtons, ...tools } = sugarScreenOf(name);
  const [gasStoveButtonInactive, gasStoveButtonActive] = gasStoveButtons;
  return {
    ...tools,
    kitchenBackground: picture('kitchen.webp'),
    kitchenNextButtonActive: picture('next-active.webp'),
    kitchenNextButtonInactive: picture('next-inactive.webp'),
    stick: picture('stick.webp'),
    stickDeco: picture('stick-deco.webp'),
    sugarBackground: background,
    glacetteCompleteBackground: picture('complete.webp'),
    gasStoveButtonActive,
    gasStoveButtonInactive,
  };
};
