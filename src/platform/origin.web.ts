/** In a browser, game, server and hosted pictures share one address. */
export const origin = globalThis.location?.origin ?? 'http://localhost:8080';
