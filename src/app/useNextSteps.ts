import { useRoute } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { useAuth } from '../contexts/AuthContext';
import { usePicturesAhead } from '../kit/hooks/usePicturesAhead';
import { FINGER } from '../kit/widgets/FingerHint';
import { routes } from './routes';
import { picturesAfter } from './steps/Step';

/**
 * Lets the pictures of a game's next steps come while the player is busy on this one. Returns how the screen
 * tells what it hands on to them.
 */
export const useNextSteps = () => {
  const { name, params } = useRoute();
  const { userInfo, homeButtonInfo } = useAuth();
  const [found, setFound] = useState({});
  const games = routes.find((route) => route.name === name)?.getGames?.();
  const pictures = useMemo(
    () => picturesAfter(games ?? [], name, { ...params, ...found }, { userInfo, homeButtonInfo }),
    [games, name, params, found, userInfo, homeButtonInfo],
  );
  usePicturesAhead([FINGER]);
  usePicturesAhead(pictures, 'next');
  return useCallback(
    (name: string, value: unknown) => setFound((before) => ({ ...before, [name]: value })),
    [],
  );
};
