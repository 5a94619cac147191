import { useBackHandler } from '../../kit/hooks/useBackHandler';
import { useWayHome } from '../result/useWayHome';

/** Out of a quick game at any moment, as the device's back key does too. Nothing is asked: it is short. */
export const useQuickExit = () => {
  const goHome = useWayHome();
  useBackHandler(() => {
    goHome();
    return true;
  });
  return () => goHome();
};
