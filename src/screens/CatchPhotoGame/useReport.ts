import { KeptReports } from '../../api/KeptReports';
import { MiniGameAPI } from '../../api/MiniGameAPI';
import { useAuth } from '../../contexts/AuthContext';
import { Translator } from '../../i18n/Translator';
import { waitFor } from '../../kit/utils/waitFor';
import type { Verdict } from './judgeShot';

export const countGood = (results: readonly Verdict[]) =>
  results.filter((result) => result === 'success').length;

/**
 * Tells the server of a game, and resolves with the money that it brought: nothing when the server refuses,
 * undefined when the player has chosen the way Home before it answered.
 */
export const useReport = () => {
  const { getUserInfo } = useAuth();
  return async (results: readonly Verdict[]): Promise<number | undefined> => {
    const { send } = KeptReports.open(
      MiniGameAPI.endMiniGame({ successCount: countGood(results) }),
    );
    const options = { title: Translator.t('ReportFailed'), whenLate: getUserInfo };
    try {
      const answer = await waitFor(send(), options);
      return answer && (answer.result?.success ? (answer.result.reward ?? 0) : 0);
    } catch (error) {
      console.warn((error as Error).message);
      return 0;
    }
  };
};
