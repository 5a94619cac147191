import type * as Contract from './contract';
import { Reports } from './reports';

/** Keeps the topics in the reports while no push service is set up. */
export const Push: Contract.Push = {
  async askPermission() {},
  async subscribe(topic) {
    Reports.event('push_subscribe', { topic });
  },
  async unsubscribe(topic) {
    Reports.event('push_unsubscribe', { topic });
  },
};
