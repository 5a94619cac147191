import { useEffect, useMemo } from 'react';
import { useAuth } from '../contexts/AuthContext';
import { useLatest } from '../kit/hooks/useLatest';
import { markWaiting } from '../kit/utils/markWaiting';
import { Ads } from '../platform/ads';
import type { AdKind, PictureSource } from '../platform/contract';
import { Line } from '../platform/line';
import type { AdPlace } from './places';
import { reportAdImpression } from './reportAdImpression';

export interface AdUse {
  ad?: AdPlace;
  /** What else is reported of it. */
  attributes?: Record<string, string>;
  /**
   * The next step: when the ad has closed, and also when it couldn't be shown; not when the screen
   * has gone. `isWatched` is for rewards that only an ad watched to its end pays. `wasShown`: it
   * has at least begun.
   */
  onAdEnd: (isWatched: boolean, wasShown: boolean) => void;
}

/** An ad that isn't on screen by then never will be. */
const LONGEST_START = 8000;

/** What both kinds of ads have in common for a screen that shows them. The music is not its concern. */
export const useAdUnit = (kind: AdKind, use: AdUse) => {
  const { isSkipAd } = useAuth().adProbabilities;
  const latest = useLatest({ use, isSkipAd });

  const unit = useMemo(() => {
    let isOpen = true;
    /** One ad at a time: a second press must neither end the first one nor pay for it. */
    let isBusy = false;
    let stopListening = () => {};

    const isReady = async () => {
      const ready = await Ads.isReady(kind).catch(() => false);
      if (!ready) Line.whenFree(() => Ads.load(kind));
      return ready;
    };

    const clearListener = () => {
      stopListening();
      isBusy = false;
    };

    const goOn = (isWatched: boolean, wasShown = false) => {
      clearListener();
      latest.current.use.onAdEnd(isWatched, wasShown);
    };

    const show = (prize?: PictureSource) => {
      let isWatched = false;
      const fail = () => {
        Ads.load(kind);
        goOn(false);
      };
      const hideMark = markWaiting();
      const start = setTimeout(fail, LONGEST_START);
      const stopWaiting = () => {
        hideMark();
        clearTimeout(start);
      };
      const offs = [
        stopWaiting,
        Ads.on(kind, 'displayed', stopWaiting),
        Ads.on(kind, 'paid', (revenue) => {
          const { ad, attributes } = latest.current.use;
          if (ad) reportAdImpression(kind, revenue, ad, attributes).catch(console.warn);
        }),
        Ads.on(kind, 'reward', () => {
          isWatched = true;
        }),
        Ads.on(kind, 'closed', () => goOn(isWatched, true)),
        Ads.on(kind, 'displayFailed', fail),
      ];
      stopListening = () => {
        for (const off of offs) off();
      };
      Ads.show(kind, prize);
    };

    const checkShowingAdPossible = async () => (await isReady()) && !latest.current.isSkipAd;

    return {
      isReady,
      checkShowingAdPossible,
      display: (prize?: PictureSource) => {
        if (isBusy) return;
        isBusy = true;
        show(prize);
      },
      /** An ad if there can be one, and `onAdEnd` in any case. */
      showOrGoOn: async (isPossible = checkShowingAdPossible) => {
        if (isBusy) return;
        isBusy = true;
        const showsAd = await isPossible();
        if (!isOpen) return;
        if (showsAd) show();
        else goOn(false);
      },
      clearListener,
      open: () => {
        isOpen = true;
        isReady();
        return () => {
          isOpen = false;
          clearListener();
        };
      },
    };
  }, [kind, latest]);

  useEffect(() => unit.open(), [unit]);

  return unit;
};
