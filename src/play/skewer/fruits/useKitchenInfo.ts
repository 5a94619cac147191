import { useCallback } from 'react';
import type { KitchenInfo } from '../../../api/KitchenInfo';
import { useAuth } from '../../../contexts/AuthContext';
import { useVisit } from '../../../kit/hooks/useVisit';
import { openingPictures } from '../skewerPictures';
import { askKitchen } from './askKitchen';

/** The kitchen of this visit. An earlier screen may hand it on. */
export const useKitchenInfo = (given?: KitchenInfo, pictures = openingPictures) => {
  const { userMission } = useAuth();
  const { info, changeInfo, scene } = useVisit({
    given,
    ask: () => askKitchen(userMission?.id),
    pictures,
  });

  /** The server knows for itself what was bought. */
  const ownFruit = useCallback(
    (fruitId: number) =>
      changeInfo(({ kitchenFruits, ...others }) => ({
        ...others,
        kitchenFruits: kitchenFruits.map((fruit) =>
          fruit.id === fruitId ? { ...fruit, owned: true } : fruit,
        ),
      })),
    [changeInfo],
  );

  return { kitchenInfo: info, ownFruit, scene };
};
