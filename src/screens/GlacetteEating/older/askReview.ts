import type { UserInfo } from '../../../api/records';
import { Translator } from '../../../i18n/Translator';
import { Dialogs } from '../../../platform/dialogs';
import { Review } from '../../../platform/review';
import { Store } from '../../../platform/store';

const ASKED = 'reviewCheck';

/** Asks once, after the second day's first show, whether the player likes the game. */
export const askReview = async ({ userStage }: UserInfo): Promise<void> => {
  if (userStage.stageId !== 2 || userStage.currentStep !== 1 || (await Store.get(ASKED))) return;
  Dialogs.show({
    title: Translator.t('EnjoyQueryMessage'),
    buttons: [
      { text: Translator.t('No'), role: 'cancel' },
      {
        text: Translator.t('Yes'),
        onPress: () => {
          Review.ask();
          Store.set(ASKED, 'true');
        },
      },
    ],
    onDismiss: () => {},
  });
};
