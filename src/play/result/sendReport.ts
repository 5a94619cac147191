import type { OpenReport } from '../../api/KeptReports';
import { Translator } from '../../i18n/Translator';
import { offerRetry } from '../../kit/utils/offerRetry';
import { untilAnswered } from '../../kit/utils/untilAnswered';

/**
 * Tells the server how a game ended. When it can't be reached the player may try again, or go home:
 * then there is no answer, and the report is sent later.
 *
 *     await sendReport(KeptReports.open(LunchAPI.endLunch({ lunchMenuIds })));
 */
export const sendReport = <Answer>({
  send,
}: Pick<OpenReport<Answer>, 'send'>): Promise<Answer | undefined> =>
  new Promise((resolve) => {
    const attempt = () =>
      untilAnswered(send).then(resolve, ({ message }: Error) => {
        console.warn(message);
        offerRetry({
          title: Translator.t('ReportFailed'),
          retry: attempt,
          home: () => resolve(undefined),
        });
      });
    attempt();
  });
