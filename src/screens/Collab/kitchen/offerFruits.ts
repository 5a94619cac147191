import type { CollabInfo } from '../../../api/CollabAPI';
import type { KitchenFruit, KitchenInfo } from '../../../api/KitchenInfo';
import { ImageAssets } from '../../../kit/ImageAssets';
import {
  fruitListPictures,
  fruitPictures,
  kitchenPictures,
} from '../../../play/skewer/skewerPictures';
import { HOST_FACES } from './Hosts';

/** What the guest has brought comes first, and is free whatever the player owns. */
export const offerFruits = (
  fruits: readonly KitchenFruit[],
  guestFruits: CollabInfo['guestFruits'],
): KitchenFruit[] => {
  const offered = fruits.map((fruit) =>
    guestFruits.some(({ id }) => id === fruit.newId)
      ? { ...fruit, isGuest: true, owned: true }
      : { ...fruit, isGuest: false },
  );
  return [
    ...offered.filter(({ isGuest }) => isGuest),
    ...offered.filter(({ isGuest }) => !isGuest),
  ];
};

interface Kitchen {
  collabInfo: CollabInfo;
  kitchenInfo: KitchenInfo;
}

/** What must be there when the kitchen shows itself. */
export const firstKitchenPictures = ({ collabInfo, kitchenInfo }: Kitchen) => {
  const { selectedTheme: theme, guestFruits, glacettePresetFruits } = collabInfo;
  return [
    ...(theme
      ? [
          theme.kitchenBackground,
          theme.stick,
          theme.stickDeco,
          theme.kitchenNextButtonInactive,
          ...fruitListPictures(),
        ]
      : kitchenPictures()),
    ImageAssets.defaultFaceStop,
    ...HOST_FACES,
    ...fruitPictures(offerFruits(kitchenInfo.kitchenFruits, guestFruits)),
    ...glacettePresetFruits.map(({ normalImage }) => normalImage),
  ];
};
