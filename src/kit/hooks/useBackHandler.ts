import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { Back } from '../../platform/back';
import { useLatest } from './useLatest';

/**
 * Hears the back key first while `isOn` and while its screen is on top. True from the handler keeps
 * the press from all others.
 */
export const useBackHandler = (handler: () => boolean, isOn = true): void => {
  const navigation = useContext(NavigationContext);
  const latest = useLatest(handler);
  useEffect(() => {
    if (!isOn) return;
    return Back.handle(() => navigation?.isFocused() !== false && latest.current());
  }, [isOn, navigation, latest]);
};
