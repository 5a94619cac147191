import type { RefObject } from 'react';
import type { FlatList } from 'react-native';

/** Phones have no mouse. */
export const useMouseScroll = (_list: RefObject<FlatList | null>, _locked: boolean): void => {};
