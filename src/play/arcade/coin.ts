import { ASSET_HOST } from '../../platform/settings';

/** The golden coin of the quick games. */
export const COIN = `${ASSET_HOST}/moleGame/coin.png`;
