import { Translator } from '../../../i18n/Translator';
import { useBackHandler } from '../../../kit/hooks/useBackHandler';
import { Dialogs } from '../../../platform/dialogs';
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
  const askToLeave = () =>
    Dialogs.show({
      title: Translator.t('HotSpringExitMessage'),
      buttons: [
        { text: Translator.t('Yes'), onPress: () => leaveSpa('HotSpring_exit_button') },
        { text: Translator.t('No'), role: 'cancel' },
      ],
      onDismiss: () => {},
    });
  useBackHandler(() => {
    askToLeave();
    return true;
  });
  return { leaveSpa, askToLeave };
};
