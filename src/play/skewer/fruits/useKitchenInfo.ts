import { useCallback, useEffect, useState } from 'react';
import { KitchenAPI } from '../../../api/KitchenAPI';
import type { KitchenInfo } from '../../../api/KitchenInfo';
import { useAuth } from '../../../contexts/AuthContext';
import { useGo } from '../../../kit/navigation';
import { offerRetry } from '../../../kit/utils/offerRetry';
import { Device } from '../../../platform/device';

/** The kitchen of this visit, asked for once; null until it has come. */
export const useKitchenInfo = () => {
  const { userMission } = useAuth();
  const go = useGo();
  const [kitchenInfo, setKitchenInfo] = useState<KitchenInfo | null>(null);
  const [attempt, setAttempt] = useState(1);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new mission is no reason to ask again
  useEffect(() => {
    let isOpen = true;
    KitchenAPI.getKitchenInfo({ missionId: userMission?.id, appVersion: Device.appVersion() })
      .then((answer) => isOpen && setKitchenInfo(answer.kitchenInfo))
      .catch((error) => {
        console.warn('The kitchen did not open:', error);
        if (isOpen) offerRetry({ retry: () => setAttempt(attempt + 1), home: go.home });
      });
    return () => {
      isOpen = false;
    };
  }, [attempt]);

  /** For this visit; the server knows for itself what was bought. */
  const ownFruit = useCallback((fruitId: number) => {
    const owned = (fruits: KitchenInfo['kitchenFruits']) =>
      fruits.map((fruit) => (fruit.id === fruitId ? { ...fruit, owned: true } : fruit));
    setKitchenInfo((info) => info && { ...info, kitchenFruits: owned(info.kitchenFruits) });
  }, []);

  return { kitchenInfo, ownFruit };
};
