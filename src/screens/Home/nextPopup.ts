export type Popup =
  'freeMiniMart' | 'stampBoard' | 'notice' | 'dailyReward' | 'redeem' | 'subscribe' | 'questReward';

/** All that decides which pop-up greets the player next. */
export interface Arrival {
  /** Another screen, a live show or the phone: nothing may come up meanwhile. */
  isBusy: boolean;
  /** The player comes from a show and may visit the mini mart for free. */
  offersMiniMart: boolean;
  /** The stamp board. "asking" until the server has said whether today's stamp is missing. */
  board: 'none' | 'asking' | 'open';
  notice: 'none' | 'pending' | 'closed';
  /** Today's check-in. "asking" until the server has answered, "unknown" when it didn't. */
  daily: 'asking' | 'unknown' | 'due' | 'none' | 'closed';
  /** Presents that wait to be received. */
  redeems: number;
  offersSubscription: boolean;
  isQuestDone: boolean;
}

/** One at a time, the most pressing first. */
export const nextPopup = (arrival: Arrival): Popup | null => {
  const { isBusy, board, notice, daily, redeems } = arrival;
  if (isBusy) return null;
  if (arrival.offersMiniMart) return 'freeMiniMart';
  if (board === 'asking') return null;
  if (board === 'open') return 'stampBoard';
  if (notice === 'pending') return 'notice';
  if (daily === 'due') return 'dailyReward';
  // Without an answer the server has trouble: its presents would fail too, unless a notice came.
  const mayRedeem =
    daily === 'none' || daily === 'closed' || (daily === 'unknown' && notice === 'closed');
  if (mayRedeem && redeems > 0) return 'redeem';
  if (arrival.offersSubscription) return 'subscribe';
  if (arrival.isQuestDone) return 'questReward';
  return null;
};
