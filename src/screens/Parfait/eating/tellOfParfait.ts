import { KeptReports } from '../../../api/KeptReports';
import { ParfaitAPI, type ParfaitEnd } from '../../../api/ParfaitAPI';
import { Translator } from '../../../i18n/Translator';
import { offerRetry } from '../../../kit/utils/offerRetry';
import { waitFor } from '../../../kit/utils/waitFor';

const TAKEN = 201;

/**
 * Tells the server how a show ended, again and again as the player likes when it refuses. False when they
 * went home instead. `whenLate` as for `waitFor`.
 */
export const tellOfParfait = async (
  body: ParfaitEnd,
  whenLate: () => Promise<unknown>,
): Promise<boolean> => {
  try {
    const { send } = KeptReports.open(ParfaitAPI.endParfait(body));
    const answer = await waitFor(send(), { title: Translator.t('ReportFailed'), whenLate });
    if (!answer || answer.statusCode === TAKEN) return answer !== undefined;
  } catch (error) {
    console.warn((error as Error).message);
  }
  return new Promise((resolve) => {
    offerRetry({
      title: Translator.t('UnknownErrorMessage'),
      retry: () => resolve(tellOfParfait(body, whenLate)),
      home: () => resolve(false),
    });
  });
};
