import type { CollabInfo } from '../../../api/CollabAPI';
import type { KitchenInfo } from '../../../api/KitchenInfo';
import { useBlockBackNavigation } from '../../../kit/hooks/useBlockBackNavigation';
import { useParameters } from '../../../kit/navigation';
import { useKitchenInfo } from '../../../play/skewer/fruits/useKitchenInfo';
import { CollabKitchen } from './CollabKitchen';
import { firstKitchenPictures } from './offerFruits';

declare module '../../../kit/navigation' {
  interface RouteParameters {
    CollabKitchen: { collabInfo: CollabInfo; kitchenInfo: KitchenInfo; viewCount?: number };
  }
}

/** Two skewers are threaded before the viewers: the player's by hand, the guest's by the guest. */
export const CollabKitchenScreen = () => {
  const { kitchenInfo: given, ...show } = useParameters('CollabKitchen');
  const { kitchenInfo, ownFruit, scene } = useKitchenInfo(given, (kitchenInfo) =>
    firstKitchenPictures({ ...show, kitchenInfo }),
  );
  useBlockBackNavigation();
  if (!kitchenInfo) return scene;
  return <CollabKitchen {...show} kitchenInfo={kitchenInfo} ownFruit={ownFruit} />;
};
