import { memory, type Player } from '../core/player';
import { MULTIPLIERS, takeTurn } from '../core/shows';

/** Quick games that were opened and not yet reported. Each of them pays one result. */
const playsOf = memory('plays', () => ({ moleGame: 0, categorizeGame: 0 }));

/** Results may have been kept on the device while further games were played. */
const MOST = 10;

type QuickGame = keyof ReturnType<typeof playsOf>;

/** Whoever gets a game's record may play it once. */
export const openPlay = (player: Player, game: QuickGame) => {
  const plays = playsOf(player);
  plays[game] = Math.min(MOST, plays[game] + 1);
};

/** False when nothing is to be paid: there was no such game, or it can't be over yet. */
export const endPlay = (player: Player, game: QuickGame, now: number): boolean => {
  const plays = playsOf(player);
  if (plays[game] === 0 || !takeTurn(player, now)) return false;
  plays[game] -= 1;
  return true;
};

/** Whether a result can have paid so much: one of these rewards, as the roulette multiplies it. */
export const canPay = (amount: number, rewards: readonly number[]): boolean =>
  rewards.some((reward) => MULTIPLIERS.some((times) => reward * times === amount));
