import { useCallback, useEffect, useRef } from 'react';
import { KeptReports, type OpenReport, type Report } from '../../api/KeptReports';
import { useAuth } from '../../contexts/AuthContext';
import { ifStaying } from '../../kit/utils/askToLeave';

/**
 * For money that is earned before the result opens: whoever leaves in between, be it during an ad, gets it, too.
 * `report` is what a skipped result would tell the server, and null until the money is earned. Call the returned
 * function when the result opens, which keeps a report of its own.
 */
export const useComingResult = (report: Report | null) => {
  const { getUserInfo } = useAuth();
  const card = useRef<OpenReport<unknown>>(undefined);
  const isOpen = report !== null;
  const isResultOpen = useRef(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: what was shown doesn't change any more
  useEffect(() => {
    // The result may open in the very moment in which the money is there.
    if (!isOpen || isResultOpen.current) return;
    card.current = KeptReports.open(report);
    return () => {
      const left = card.current;
      if (!left) return;
      // What the server answers only now opens no result any more.
      card.current = undefined;
      left.leave();
      getUserInfo().catch(console.warn);
    };
  }, [isOpen]);

  // Like the result itself, which doesn't open before the player has chosen to stay.
  return useCallback(() => {
    ifStaying(() => {
      isResultOpen.current = true;
      card.current?.change(null);
      card.current?.leave();
      card.current = undefined;
    });
  }, []);
};
