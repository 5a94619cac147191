import type * as Contract from './contract';

/** Without a deployment key there is nowhere to ask for a newer version: this one is it. */
export const Update: Contract.Update = {
  deploymentKey: async () => null,
  sync(onStatus) {
    onStatus('UP_TO_DATE');
    return () => {};
  },
};
