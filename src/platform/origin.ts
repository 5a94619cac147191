/** Also the art and the server read it, where there is no page. */
const { location } = globalThis as { location?: { origin: string } };

/** In a browser, game, server and hosted pictures share one address. */
export const origin = location?.origin ?? 'http://localhost:8080';
