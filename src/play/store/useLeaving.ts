import { Translator } from '../../i18n/Translator';
import { useBackHandler } from '../../kit/hooks/useBackHandler';
import { Dialogs } from '../../platform/dialogs';
import { useWayHome } from '../result/useWayHome';

/** Asks before the player goes Home out of a shop. The device's back key does the same. */
export const useLeaving = (question = Translator.t('convenienceOut')) => {
  const goHome = useWayHome();
  const ask = () =>
    Dialogs.show({
      title: question,
      buttons: [
        { text: Translator.t('Yes'), onPress: () => goHome() },
        { text: Translator.t('No'), role: 'cancel' },
      ],
      onDismiss: () => {},
    });
  useBackHandler(() => {
    ask();
    return true;
  });
  return ask;
};
