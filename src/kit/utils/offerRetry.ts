import { Translator } from '../../i18n/Translator';
import { Dialogs } from '../../platform/dialogs';

interface Ways {
  retry: () => void;
  home: () => void;
}

/** For a screen that can't go on without a request that has failed. */
export const offerRetry = ({ retry, home }: Ways) =>
  Dialogs.show({
    title: Translator.t('ErrorOccurMessage'),
    buttons: [
      { text: Translator.t('GoHome'), role: 'cancel', onPress: home },
      { text: Translator.t('TryAgain'), onPress: retry },
    ],
  });
