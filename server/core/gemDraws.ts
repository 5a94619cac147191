import type { AdCountInfo } from '../../src/api/records';
import type { Player } from './player';
import { today } from './today';

export const GEM_DRAWS_A_DAY = 5;

export const gemDraws = (player: Player, now: number): AdCountInfo => ({
  howManyTimeWatchAd: today(player, now).times('gemDraw'),
  watchAdLimit: GEM_DRAWS_A_DAY,
});
