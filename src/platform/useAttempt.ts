import { useCallback, useEffect, useState } from 'react';
import { Device } from './device';

/** How long after each failure it is tried again, in ms. After that only when the page shows itself. */
const PAUSES = [3000, 9000, 27_000];

/**
 * Counts the attempts at fetching something, from 0 for each `address`. Call `fail` when one was in
 * vain: the next number comes when it is time to try again.
 */
export const useAttempt = (address: unknown): [attempt: number, fail: () => void] => {
  const [last, setLast] = useState({ address, attempt: 0, hasFailed: false });
  const { attempt, hasFailed } = last.address === address ? last : { attempt: 0, hasFailed: false };

  useEffect(() => {
    if (!hasFailed) return;
    const again = () => setLast({ address, attempt: attempt + 1, hasFailed: false });
    const pause = PAUSES[attempt];
    const timer = pause && setTimeout(again, pause);
    const stopWatching = Device.onVisible((isVisible) => isVisible && again());
    return () => {
      clearTimeout(timer);
      stopWatching();
    };
  }, [address, attempt, hasFailed]);

  const fail = useCallback(
    () => setLast({ address, attempt, hasFailed: true }),
    [address, attempt],
  );
  return [attempt, fail];
};
