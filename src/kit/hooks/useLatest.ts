import { type RefObject, useRef } from 'react';

/** What the newest drawing was given, for functions that outlive the drawing they were made in. */
export const useLatest = <T>(value: T): RefObject<T> => {
  const latest = useRef(value);
  latest.current = value;
  return latest;
};
