import { Translator } from '../../../i18n/Translator';
import { useAskToLeave } from '../../../kit/hooks/useAskToLeave';
import { useBackHandler } from '../../../kit/hooks/useBackHandler';
import { Reports } from '../../../platform/reports';
import { useWayHome } from '../../../play/result/useWayHome';

type Door = 'HotSpring_exit_button' | 'HotSpring_popup_discontinue';

/** Out of the water. The device's back key does the same as the cross: it asks first. */
export const useLeaveSpa = () => {
  const goHome = useWayHome();
  const leaveSpa = (door: Door) => {
    Reports.attribution(door);
    goHome();
  };
  const ask = useAskToLeave();
  const askToLeave = () =>
    ask({
      title: Translator.t('HotSpringExitMessage'),
      leave: () => leaveSpa('HotSpring_exit_button'),
    });
  useBackHandler(() => {
    askToLeave();
    return true;
  });
  return { leaveSpa, askToLeave };
};
