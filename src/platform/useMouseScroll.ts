import type { RefObject } from 'react';
import type * as Contract from './contract';

/** Phones have no mouse. */
export const useMouseScroll = (
  _list: RefObject<Contract.Scrollable | null>,
  _options?: Contract.MouseScroll,
): void => {};
