import { Translator } from '../../i18n/Translator';
import { Device } from '../../platform/device';
import { Dialogs } from '../../platform/dialogs';

/** What the back key does at Home and in the live show. */
export const askToQuit = (): true => {
  Dialogs.show({
    title: Translator.t('GameEndQuery'),
    buttons: [
      { text: Translator.t('Terminate'), role: 'destructive', onPress: Device.exit },
      { text: Translator.t('No'), role: 'cancel' },
    ],
    onDismiss: () => {},
  });
  return true;
};
