let last = 0;

/**
 * For an `Idempotency-Key`: requests with the same one count once. Sorted, they stand in the order in which they
 * were made.
 */
export const newKey = () => {
  last = Math.max(last + 1, Date.now());
  return `${last.toString(36)}-${Math.random().toString(36).slice(2)}`;
};
