import type * as Contract from './contract';
import { Links } from './links';
import { Reports } from './reports';

/**
 * While no push service is set up, topics are kept in the reports, and an address with
 * `?notification=TITLE` stands for a notification that started the game.
 */
export const Push: Contract.Push = {
  async askPermission() {},
  onOpen: (listener) =>
    Links.onOpen((url) => {
      const title = new URLSearchParams(url.split('?')[1]).get('notification');
      if (title) listener({ title, isStart: true });
    }),
  async subscribe(topic) {
    Reports.event('push_subscribe', { topic });
  },
  async unsubscribe(topic) {
    Reports.event('push_unsubscribe', { topic });
  },
};
