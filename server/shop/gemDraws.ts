import type { AdCountInfo } from '../../src/api/records';
import { earnGems, memory, type Player } from '../core/player';
import { refuse } from '../core/refuse';
import { today } from '../core/today';
import { type GemPrize, gemPrizes } from './gemPrizes';

export const GEM_DRAWS_A_DAY = 5;

const lastOf = memory('gemDraw', () => ({ prize: 0 }));

export const gemDraws = (player: Player, now: number): AdCountInfo => {
  const { times } = today(player, now);
  return {
    // A draw counts when both of its requests have come.
    howManyTimeWatchAd: Math.min(times('gemDraw'), times('gemDrawSeen')),
    watchAdLimit: GEM_DRAWS_A_DAY,
  };
};

const drawPrize = (random: number): GemPrize => {
  let left = random * gemPrizes.reduce((sum, { chance }) => sum + chance, 0);
  for (const prize of gemPrizes) {
    left -= prize.chance;
    if (left < 0) return prize;
  }
  throw new Error('The chances have no end');
};

/**
 * Pays a prize. The game tells in a request of its own that it has counted the draw, at the same
 * time or later: until then it may have missed the answer, and gets the same prize again.
 */
export const drawGems = (player: Player, now: number, random: () => number): GemPrize => {
  const { times, count } = today(player, now);
  const last = lastOf(player);
  const missed = times('gemDraw') > times('gemDrawSeen');
  const known = missed && gemPrizes.find(({ id }) => id === last.prize);
  if (known) return known;
  if (times('gemDraw') >= GEM_DRAWS_A_DAY) refuse(403, 'No draws left today');

  const prize = drawPrize(random());
  earnGems(player, prize.amount);
  count('gemDraw');
  last.prize = prize.id;
  return prize;
};
