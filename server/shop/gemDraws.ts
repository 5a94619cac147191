import type { AdCountInfo } from '../../src/api/records';
import { drawByChance } from '../core/chance';
import { earnGems, memory, type Player } from '../core/player';
import { refuse } from '../core/refuse';
import { today } from '../core/today';
import { type GemPrize, gemPrizes } from './gemPrizes';

const GEM_DRAWS_A_DAY = 5;

/** The latest prize. Until the game has told that it was seen, the answer may have been lost. */
const lastOf = memory('gemDraw', () => ({ prize: 0, isSeen: true }));

export const gemDraws = (player: Player, now: number): AdCountInfo => {
  const drawn = today(player, now).times('gemDraw');
  return {
    howManyTimeWatchAd: Math.max(0, drawn - (lastOf(player).isSeen ? 0 : 1)),
    watchAdLimit: GEM_DRAWS_A_DAY,
  };
};

/** Pays a prize, or gives one that was paid and hasn't been seen. */
export const drawGems = (player: Player, now: number, random: () => number): GemPrize => {
  const { times, count } = today(player, now);
  const last = lastOf(player);
  const missed = !last.isSeen && gemPrizes.find(({ id }) => id === last.prize);
  if (missed) return missed;
  if (times('gemDraw') >= GEM_DRAWS_A_DAY) refuse(403, 'No draws left today');

  const prize = drawByChance(gemPrizes, random);
  earnGems(player, prize.amount);
  count('gemDraw');
  Object.assign(last, { prize: prize.id, isSeen: false });
  return prize;
};

export const markPrizeSeen = (player: Player) => {
  lastOf(player).isSeen = true;
};
