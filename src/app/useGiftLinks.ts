import { useEffect } from 'react';
import { useAuth } from '../contexts/AuthContext';
import { getNavigationStack, navigationRef } from '../kit/navigation';
import { Links } from '../platform/links';

/** "eatting/42", "eatting/gifticonId/42" or "?gifticonId=42". Anybody can make up such a link. */
export const giftIn = (url: string) =>
  /(?:eatting\/|gifticonId[/=])(\d{1,15})(?!\d)/.exec(url)?.[1];

/**
 * Hands a gift link on when Home is on top, which opens it. Held back until then: a show that is
 * running would take it for its own.
 */
export const useGiftLinks = () => {
  const { setDeepLink } = useAuth();

  useEffect(() => {
    let waiting: string | undefined;
    const handOn = () => {
      if (!waiting || getNavigationStack().at(-1) !== 'Home') return;
      setDeepLink(`gifticonId=${waiting}`);
      waiting = undefined;
      Links.forget();
    };
    const offLinks = Links.onOpen((url) => {
      waiting = giftIn(url) ?? waiting;
      handOn();
    });
    const offStack = navigationRef.addListener('state', handOn);
    return () => {
      offLinks();
      offStack();
    };
  }, [setDeepLink]);
};
