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
    kitchenNextButtonActive: picture('next-active.png'),
    kitchenNextButtonInactive: picture('next-inactive.png'),
    stick: picture('stick.png'),
    stickDeco: picture('stick-deco.png'),
    sugarBackground: background,
    glacetteCompleteBackground: picture('complete.webp'),
    gasStoveButtonActive,
    gasStoveButtonInactive,
  };
};
