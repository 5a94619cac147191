import { Translator } from '../../i18n/Translator';
import { useAskToLeave } from '../../kit/hooks/useAskToLeave';
import { useBackHandler } from '../../kit/hooks/useBackHandler';
import { useWayHome } from './useWayHome';

/** Asks before the player goes Home out of a game. The device's back key does the same while `isOn`. */
export const useLeaving = (title = Translator.t('convenienceOut'), isOn = true) => {
  const goHome = useWayHome();
  const askToLeave = useAskToLeave();
  const ask = () => askToLeave({ title, leave: () => goHome() });
  useBackHandler(() => {
    ask();
    return true;
  }, isOn);
  return ask;
};
