import { useCallback, useEffect, useRef } from 'react';
import { KeptReports, type OpenReport, type Report } from '../../api/KeptReports';
import { useAuth } from '../../contexts/AuthContext';

/**
 * For money that is shown before the result: whoever leaves earlier gets it, too. `report` is what a
 * skipped result would tell the server. Call the returned function when the result opens, which keeps
 * a report of its own.
 */
export const useComingResult = (report: Report) => {
  const { getUserInfo } = useAuth();
  const card = useRef<OpenReport<unknown>>(undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a game ends once
  useEffect(() => {
    card.current = KeptReports.open(report);
    return () => {
      if (!card.current) return;
      card.current.leave();
      getUserInfo().catch(console.warn);
    };
  }, []);

  return useCallback(() => {
    card.current?.change(null);
    card.current?.leave();
    card.current = undefined;
  }, []);
};
