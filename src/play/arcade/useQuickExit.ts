import { Translator } from '../../i18n/Translator';
import { useAskToLeave } from '../../kit/hooks/useAskToLeave';
import { useBackHandler } from '../../kit/hooks/useBackHandler';
import { useWayHome } from '../result/useWayHome';

interface Round {
  /** Stands still until it goes on. */
  hold: () => void;
  goOn: () => void;
}

/**
 * Out of a quick game at any moment, as the device's back key does too. Nothing is asked: it is short. Only
 * where fingers move all over the stage, and may go back by mistake, a started `round` is not lost unasked.
 */
export const useQuickExit = (round?: Round) => {
  const goHome = useWayHome();
  const askToLeave = useAskToLeave();
  useBackHandler(() => {
    if (round) {
      round.hold();
      const title = Translator.t('TycoonCloseWaning');
      askToLeave({ title, yes: 'Quit', leave: () => goHome(), stay: round.goOn });
    } else goHome();
    return true;
  });
  return () => goHome();
};
