import { Translator } from '../../i18n/Translator';
import { Dialogs } from '../../platform/dialogs';

/**
 * Tells the server how a game ended. When it can't be reached the player may try again, or go on:
 * then there is no answer, and the report is sent later.
 */
export const sendReport = async <Answer>(
  send: () => Promise<Answer>,
): Promise<Answer | undefined> => {
  try {
    return await send();
  } catch (error) {
    console.warn((error as Error).message);
  }
  const again = await new Promise<boolean>((resolve) =>
    Dialogs.show({
      title: Translator.t('ReportFailed'),
      buttons: [
        { text: Translator.t('TryAgain'), onPress: () => resolve(true) },
        { text: Translator.t('GoHome'), role: 'cancel', onPress: () => resolve(false) },
      ],
    }),
  );
  return again ? sendReport(send) : undefined;
};
