import { useCallback, useEffect, useRef } from 'react';
import type { Off } from '../../platform/contract';
import { askToLeave, type LeavingQuestion } from '../utils/askToLeave';

/** `askToLeave`, whose question goes with the screen. */
export const useAskToLeave = () => {
  const close = useRef<Off>(() => {});
  useEffect(() => () => close.current(), []);
  return useCallback((question: LeavingQuestion) => {
    close.current();
    close.current = askToLeave(question);
  }, []);
};
