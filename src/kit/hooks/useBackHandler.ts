import { useEffect } from 'react';
import { Back } from '../../platform/back';
import { useLatest } from './useLatest';

/** Hears the back key first while `isOn`. True from the handler keeps the press from all others. */
export const useBackHandler = (handler: () => boolean, isOn = true): void => {
  const latest = useLatest(handler);
  useEffect(() => (isOn ? Back.handle(() => latest.current()) : undefined), [isOn, latest]);
};
