import { Translator } from '../../i18n/Translator';
import { Dialogs } from '../../platform/dialogs';

interface Ways {
  /** "An error has occurred" unless it is given. */
  title?: string;
  retry: () => void;
  home: () => void;
}

/** For a screen that can't go on without a request that has failed. */
export const offerRetry = ({ title, retry, home }: Ways) =>
  Dialogs.show({
    title: title ?? Translator.t('ErrorOccurMessage'),
    buttons: [
      { text: Translator.t('GoHome'), role: 'cancel', onPress: home },
      { text: Translator.t('TryAgain'), onPress: retry },
    ],
  });
