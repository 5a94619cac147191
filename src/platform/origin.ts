/** In a browser, game, server and hosted pictures share one address. The art and the server read it, too. */
export const origin = globalThis.location?.origin ?? 'http://localhost:8080';
