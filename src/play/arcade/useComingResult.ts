import { useCallback, useEffect, useRef } from 'react';
import { KeptReports, type OpenReport, type Report } from '../../api/KeptReports';
import { useAuth } from '../../contexts/AuthContext';

/**
 * For money that is shown before the result: whoever leaves in between gets it, too. `report` is what a
 * skipped result would tell the server, and null until the money is shown. Call the returned function
 * when the result opens, which keeps a report of its own.
 */
export const useComingResult = (report: Report | null) => {
  const { getUserInfo } = useAuth();
  const card = useRef<OpenReport<unknown>>(undefined);
  const isOpen = report !== null;

  // biome-ignore lint/correctness/useExhaustiveDependencies: what was shown doesn't change any more
  useEffect(() => {
    if (!isOpen) return;
    card.current = KeptReports.open(report);
    return () => {
      if (!card.current) return;
      card.current.leave();
      getUserInfo().catch(console.warn);
    };
  }, [isOpen]);

  return useCallback(() => {
    card.current?.change(null);
    card.current?.leave();
    card.current = undefined;
  }, []);
};
