import { Translator } from '../../i18n/Translator';
import { navigationRef } from '../../kit/navigationStack';
import { Device } from '../../platform/device';
import { Dialogs } from '../../platform/dialogs';
import { transition } from '../../platform/transition';

const quit = () => {
  if (Device.exit()) return;
  transition(() => navigationRef.resetRoot({ routes: [{ name: 'Goodbye' }] }));
};

/** What the back key does at Home and in the live show. */
export const askToQuit = (): true => {
  Dialogs.show({
    title: Translator.t('GameEndQuery'),
    buttons: [
      { text: Translator.t('Terminate'), role: 'destructive', onPress: quit },
      { text: Translator.t('No'), role: 'cancel' },
    ],
    onDismiss: () => {},
  });
  return true;
};
