import { useRef } from 'react';
import type { AdPlacement } from '../api/records';
import { useAuth } from '../contexts/AuthContext';
import { useInterstitialAd } from './useInterstitialAd';

interface Names {
  ad_env_name: string;
  ad_unit_name: string;
  label_name: string;
}

/**
 * Maybe an ad, then the next step: once, and not at all when the screen has gone.
 */
export const useAdBreak = (placement: AdPlacement, names: Names) => {
  const { adProbabilities } = useAuth();
  const next = useRef<() => void>(undefined);
  const goOn = () => {
    next.current?.();
    next.current = undefined;
  };
  const { checkShowingAdPossible, displayInterstitialAd } = useInterstitialAd({
    ...names,
    adProbability: adProbabilities[placement],
    onAdEnd: goOn,
  });
  return async (step: () => void) => {
    next.current = step;
    if (await checkShowingAdPossible().catch(() => false)) displayInterstitialAd();
    else goOn();
  };
};
