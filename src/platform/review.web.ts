import type * as Contract from './contract';
import { Reports } from './reports';

/** A browser has no store to be reviewed in. */
export const Review: Contract.Review = {
  async ask() {
    Reports.event('review_asked');
  },
};
