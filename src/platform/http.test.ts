import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Http } from './http';

const fetch = vi.fn();

beforeEach(() => {
  fetch.mockReset().mockImplementation(async () => Response.json({ ok: true }));
  vi.stubGlobal('fetch', fetch);
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

const post = (fruitId: number) =>
  Http.request({ method: 'POST', url: '/buy', body: { fruitId } }).catch((error: Error) => error);

it('leaves absent parameters out and repeats the key of a list', async () => {
  const params = { name: 'a&b', none: undefined, ids: [1, 6], empty: [] };
  await Http.request({ method: 'GET', url: '/info', params });
  expect(fetch.mock.calls[0]?.[0]).toBe('/info?name=a%26b&ids[]=1&ids[]=6');
});

it('sends a damaged token too, since only the server can refuse it', async () => {
  await Http.request({ method: 'GET', url: '/', headers: { Authorization: 'Bearer 토\n' } });
  expect(fetch.mock.calls[0]?.[1].headers.Authorization).toBe('Bearer ??');
});

it('gives up after 15 seconds', async () => {
  vi.useFakeTimers();
  fetch.mockImplementationOnce(
    (_url, { signal }: RequestInit) =>
      new Promise((_resolve, reject) =>
        signal?.addEventListener('abort', () => reject(signal.reason)),
      ),
  );
  const answer = post(7);
  await vi.advanceTimersByTimeAsync(15_000);
  expect(await answer).toEqual(new Error('no answer in time'));
});

it.each([
  { said: 'a log-in page', status: 200, type: 'text/html', end: 'somebody else answered' },
  { said: 'a proxy’s 404', status: 404, type: 'text/plain', end: 'somebody else answered' },
  { said: 'its own 404', status: 404, type: 'application/json', end: 'the server answered 404' },
])('takes $said for no file', async ({ status, type, end }) => {
  const headers = { 'content-type': type };
  fetch.mockImplementation(async () => new Response('{}', { status, headers }));
  await expect(Http.download('/coin.mp3')).rejects.toThrow(end);
});

it('asks the server itself for a file when the browser has kept a log-in page in its place', async () => {
  const login = new Response('', { headers: { 'content-type': 'text/html' } });
  fetch.mockImplementation(async (_, { cache }) => (cache ? new Response('la') : login));
  expect((await Http.download('/coin.mp3')).byteLength).toBe(2);
});

it('never tells in an error what the server answered', async () => {
  const headers = { 'content-type': 'application/json' };
  fetch.mockResolvedValueOnce(new Response('{"loginToken":"secret"', { headers }));
  expect(String(await post(8))).not.toContain('secret');
});
