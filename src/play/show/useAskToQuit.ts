import { Translator } from '../../i18n/Translator';
import { useAskToLeave } from '../../kit/hooks/useAskToLeave';
import { navigationRef } from '../../kit/navigationStack';
import { Device } from '../../platform/device';
import { transition } from '../../platform/transition';

const quit = (goOn: () => void) => {
  // The phone may keep the game as it is.
  if (Device.exit()) return goOn();
  transition(() => navigationRef.resetRoot({ routes: [{ name: 'Goodbye' }] }));
};

/** What the back key does at Home and in the live show. */
export const useAskToQuit = () => {
  const askToLeave = useAskToLeave();
  return (): true => {
    askToLeave({ title: Translator.t('GameEndQuery'), yes: 'Terminate', leave: quit });
    return true;
  };
};
