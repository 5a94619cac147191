import { Translator } from '../../i18n/Translator';
import { Dialogs } from '../../platform/dialogs';

/** A message to be confirmed or tapped away. */
export const tell = (title: string, message?: string, onConfirm?: () => void) =>
  Dialogs.show({
    title,
    message,
    buttons: [{ text: Translator.t('Confirm'), onPress: onConfirm }],
    onDismiss: () => {},
  });
