import type { AdCountInfo } from '../../api/records';

export enum FreeGemState {
  Free = 'Free',
  RewardAd = 'RewardAd',
  Finished = 'Finished',
}

/** The first draw of a day is free, the others follow an ad. */
export const freeGemState = (count: AdCountInfo | null): FreeGemState => {
  if (!count) return FreeGemState.Finished;
  const { howManyTimeWatchAd, watchAdLimit } = count;
  if (howManyTimeWatchAd === 0) return FreeGemState.Free;
  return howManyTimeWatchAd < watchAdLimit ? FreeGemState.RewardAd : FreeGemState.Finished;
};
