import { isAvailableAsync, requestReview } from 'expo-store-review';
import type * as Contract from './contract';

/** The store decides by itself whether its form appears. */
export const Review: Contract.Review = {
  async ask() {
    if (await isAvailableAsync()) await requestReview();
  },
};
