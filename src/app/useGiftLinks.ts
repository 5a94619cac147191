import { useEffect } from 'react';
import { useAuth } from '../contexts/AuthContext';
import { whenHome } from '../kit/navigationStack';
import type { Off } from '../platform/contract';
import { Links } from '../platform/links';

/**
 * "eatting/42", "eatting/gifticonId/42" or "?gifticonId=42". Anybody can make up such a link: what
 * is no number gets its message where the gift would be opened.
 */
export const giftIn = (url: string) =>
  /(?:gifticonId[/=]|eatting\/(?!gifticonId))([^/?&#]*)/.exec(url)?.[1];

/**
 * Hands a gift link on when Home is on top, which opens it. Held back until then: a show that is
 * running would take it for its own.
 */
export const useGiftLinks = () => {
  const { setDeepLink } = useAuth();

  useEffect(() => {
    let stopWaiting: Off = () => {};
    const stopListening = Links.onOpen((url) => {
      const gift = giftIn(url);
      if (gift === undefined) return;
      stopWaiting();
      stopWaiting = whenHome(() => setDeepLink(`gifticonId=${gift}`));
    });
    return () => {
      stopWaiting();
      stopListening();
    };
  }, [setDeepLink]);
};
