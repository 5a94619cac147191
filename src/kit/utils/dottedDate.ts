/** "2026.3.9", where the player is. */
export const dottedDate = (date = new Date()) =>
  [date.getFullYear(), date.getMonth() + 1, date.getDate()].join('.');
