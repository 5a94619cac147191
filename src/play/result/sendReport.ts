import type { OpenReport } from '../../api/KeptReports';
import { Translator } from '../../i18n/Translator';
import { tell } from '../../kit/utils/tell';
import { waitFor } from '../../kit/utils/waitFor';

/**
 * Tells the server how a game ended. There is no answer when the player went home before it came, or when
 * the server refused: results lead Home then, everything else just goes on. `whenLate` as for `waitFor`.
 *
 *     await sendReport(KeptReports.open(LunchAPI.endLunch({ lunchMenuIds })));
 */
export const sendReport = async <Answer>(
  { send }: Pick<OpenReport<Answer>, 'send'>,
  whenLate?: () => Promise<unknown>,
): Promise<Answer | undefined> => {
  try {
    return await waitFor(send(), { title: Translator.t('ReportFailed'), whenLate });
  } catch (error) {
    console.warn((error as Error).message);
    tell(Translator.t('UnknownErrorMessage'));
    return undefined;
  }
};
