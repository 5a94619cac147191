import { useEffect } from 'react';
import { useAuth } from '../../contexts/AuthContext';
import { useBlockBackNavigation } from '../../kit/hooks/useBlockBackNavigation';
import { useKitchenInfo } from '../../play/skewer/fruits/useKitchenInfo';
import { KitchenScene } from './KitchenScene';
import { useKitchenTheme } from './useKitchenTheme';

declare module '../../kit/navigation' {
  interface RouteParameters {
    Kitchen: undefined;
  }
}

/** Fruits are bought here and threaded onto the stick. */
export const KitchenScreen = () => {
  const { setDeepLink } = useAuth();
  const { kitchenInfo, ownFruit, scene } = useKitchenInfo();
  const theme = useKitchenTheme(kitchenInfo?.glacetteThemes);
  useBlockBackNavigation();
  useEffect(() => setDeepLink(''), [setDeepLink]);

  if (!kitchenInfo || theme.selectedTheme === undefined) return scene;
  return (
    <KitchenScene
      kitchenInfo={kitchenInfo}
      ownFruit={ownFruit}
      selectedTheme={theme.selectedTheme}
      selectTheme={theme.selectTheme}
    />
  );
};
