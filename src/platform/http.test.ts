import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Http } from './http';

const fetch = vi.fn();

beforeEach(() => {
  fetch.mockReset().mockImplementation(async () => new Response('{"ok":true}'));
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

it('never tells in an error what the server answered', async () => {
  fetch.mockResolvedValueOnce(new Response('{"loginToken":"secret"'));
  expect(String(await post(8))).not.toContain('secret');
});
