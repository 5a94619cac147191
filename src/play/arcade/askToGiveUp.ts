import { Translator } from '../../i18n/Translator';
import { Dialogs } from '../../platform/dialogs';

/** Before a game is lost that pays only at its end. The answer takes the question away. */
export const askToGiveUp = (quit: () => void, stay = () => {}) =>
  Dialogs.show({
    title: Translator.t('TycoonCloseWaning'),
    buttons: [
      { text: Translator.t('Quit'), role: 'destructive', onPress: quit },
      { text: Translator.t('No'), onPress: stay },
    ],
    onDismiss: stay,
  });
