import type * as Contract from './contract';

export const Links: Contract.Links = {
  onOpen(listener) {
    listener(location.href);
    return () => {};
  },
  forget() {
    history.replaceState(history.state, '', '/');
  },
};
