import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { KeptReports } from './KeptReports';

const server = vi.fn<typeof fetch>();
const answer = (status: number) => new Response('{"paid":true}', { status });
const offline = () => Promise.reject(new Error('offline'));
const keysSent = () =>
  server.mock.calls.map(([, init]) => new Headers(init?.headers).get('Idempotency-Key'));

beforeEach(() => {
  localStorage.clear();
  vi.stubGlobal('fetch', server);
});
afterEach(() => {
  server.mockReset();
  vi.unstubAllGlobals();
});

it('sends a lost report again under its first key, at once or later, until it is answered', async () => {
  server
    .mockImplementationOnce(offline)
    .mockResolvedValueOnce(answer(503))
    .mockResolvedValueOnce(answer(200));
  const send = KeptReports.make('/user/eatingComplete', { coinAmount: 600 });
  await expect(send()).rejects.toThrow('API Error');
  await expect(send()).rejects.toThrow('API Error');
  await KeptReports.sendAll();
  await KeptReports.sendAll();
  expect(server).toHaveBeenCalledTimes(3);
  expect(new Set(keysSent()).size).toBe(1);
  expect(server.mock.lastCall?.[1]?.body).toBe('{"coinAmount":600}');
});

it('gives up a report that the server refuses', async () => {
  server.mockResolvedValue(answer(400));
  await expect(KeptReports.make('/user/eatingComplete', {})()).rejects.toThrow('400');
  await KeptReports.sendAll();
  expect(server).toHaveBeenCalledTimes(1);
});

it('keeps two equal results apart', async () => {
  server.mockImplementation(offline);
  for (const send of [1, 2].map(() => KeptReports.make('/user/eatingComplete', { day: 1 }))) {
    await send().catch(() => {});
  }
  server.mockReset();
  server.mockImplementation(async () => answer(200));
  await KeptReports.sendAll();
  expect(new Set(keysSent()).size).toBe(2);
});
