import { useCallback, useEffect, useState } from 'react';
import { Device } from './device';
import { onLineBack } from './lineBack';

/** How long after each failure it is tried again, in ms. The last pause stays. */
const PAUSES = [3000, 5000];

/**
 * Counts the attempts at fetching something, from 0 for each `address`. Call `fail` when one was in
 * vain: the next number comes when it is time to try again, and at once when the line is back or the
 * page shows itself.
 */
export const useAttempt = (address: unknown): [attempt: number, fail: (pause?: number) => void] => {
  const [last, setLast] = useState({ address, attempt: 0, pause: 0 });
  const { attempt, pause } = last.address === address ? last : { attempt: 0, pause: 0 };

  useEffect(() => {
    if (!pause) return;
    const again = () => setLast({ address, attempt: attempt + 1, pause: 0 });
    const timer = setTimeout(again, pause);
    const offs = [onLineBack(again), Device.onVisible((isVisible) => isVisible && again())];
    return () => {
      clearTimeout(timer);
      for (const off of offs) off();
    };
  }, [address, attempt, pause]);

  const fail = useCallback(
    (pause = PAUSES[Math.min(attempt, PAUSES.length - 1)] ?? 0) =>
      setLast({ address, attempt, pause }),
    [address, attempt],
  );
  return [attempt, fail];
};
