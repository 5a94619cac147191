import { useCallback } from 'react';
import { KitchenAPI } from '../../../api/KitchenAPI';
import type { KitchenInfo } from '../../../api/KitchenInfo';
import { useAuth } from '../../../contexts/AuthContext';
import { useVisit } from '../../../kit/hooks/useVisit';
import { Device } from '../../../platform/device';
import { fruitPictures, kitchenPictures } from '../skewerPictures';

/** The kitchen of this visit. An earlier screen may hand it on. */
export const useKitchenInfo = (given?: KitchenInfo) => {
  const { userMission } = useAuth();
  const { info, changeInfo, scene } = useVisit({
    given,
    ask: async () => {
      const asked = { missionId: userMission?.id, appVersion: Device.appVersion() };
      return (await KitchenAPI.getKitchenInfo(asked)).kitchenInfo;
    },
    pictures: ({ kitchenFruits, glacetteThemes }) => [
      ...kitchenPictures(),
      ...fruitPictures(kitchenFruits),
      ...glacetteThemes.map(({ kitchenScreen }) => kitchenScreen.selectButtonInactive),
    ],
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
