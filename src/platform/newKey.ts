/** For an `Idempotency-Key`: requests with the same one count once. */
export const newKey = () => `${Date.now().toString(36)}-${Math.random().toString(36).slice(2)}`;
