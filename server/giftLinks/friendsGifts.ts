/** Gift links that always hold a skewer, by their number: open "/?gifticonId=1" to try one. */
export const friendsGifts: Record<number, number[]> = {
  1: [1, 2, 3, 1, 2],
  2: [9, 12, 9, 12],
};
