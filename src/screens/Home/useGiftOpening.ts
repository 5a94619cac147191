import { useEffect } from 'react';
import { useAuth } from '../../contexts/AuthContext';
import { useGo } from '../../kit/navigation';

/** A gift link that was opened anywhere waits for Home, which opens the gift. */
export const useGiftOpening = () => {
  const { deepLink } = useAuth();
  const go = useGo();
  useEffect(() => {
    if (deepLink) go.to('GlacetteEating', { fruitList: [], selectedTheme: null });
  }, [deepLink, go]);
};
