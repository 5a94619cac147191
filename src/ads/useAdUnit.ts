import { useEffect, useMemo } from 'react';
import { useAuth } from '../contexts/AuthContext';
import { useLatest } from '../kit/hooks/useLatest';
import { Ads } from '../platform/ads';
import type { AdKind } from '../platform/contract';

export interface AdPlace {
  /** The next step. Also when the ad couldn't be shown; not when the screen has gone. */
  onAdEnd: () => void;
  ad_env_name: string;
  ad_unit_name: string;
  label_name: string;
}

/** What both kinds of ads have in common for a screen that shows them. */
export const useAdUnit = (kind: AdKind, { onAdEnd }: AdPlace) => {
  const { isSkipAd } = useAuth().adProbabilities;
  const latest = useLatest({ onAdEnd, isSkipAd });

  const unit = useMemo(() => {
    let stopListening = () => {};
    const isReady = async () => {
      const ready = await Ads.isReady(kind);
      if (!ready) Ads.load(kind);
      return ready;
    };
    return {
      isReady,
      checkShowingAdPossible: async () => (await isReady()) && !latest.current.isSkipAd,
      display: () => {
        stopListening();
        const end = () => {
          stopListening();
          latest.current.onAdEnd();
        };
        const offs = [Ads.on(kind, 'closed', end), Ads.on(kind, 'displayFailed', end)];
        stopListening = () => {
          for (const off of offs) off();
        };
        Ads.show(kind);
      },
      clearListener: () => stopListening(),
    };
  }, [kind, latest]);

  useEffect(() => {
    unit.isReady();
    return unit.clearListener;
  }, [unit]);

  return unit;
};
