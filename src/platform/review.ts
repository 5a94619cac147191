import type * as Contract from './contract';
import { Reports } from './reports';

/** A store decides by itself whether its form appears; without a store none does. */
export const Review: Contract.Review = {
  async ask() {
    Reports.event('review_asked');
  },
};
