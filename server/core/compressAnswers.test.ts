// @vitest-environment node
import { gunzipSync } from 'node:zlib';
import fastify from 'fastify';
import { expect, it } from 'vitest';
import { compressAnswers } from './compressAnswers';

it('presses what is long for whoever can read that', async () => {
  const app = fastify();
  compressAnswers(app);
  const stands = Array(200).fill({ name: 'Süßes 파르페' });
  app.get('/stands', async () => ({ stands }));
  const ask = (encoding: string) =>
    app.inject({ url: '/stands', headers: { 'accept-encoding': encoding } });
  expect((await ask('identity')).json()).toEqual({ stands });
  const { rawPayload, headers } = await ask('gzip, br');
  expect(headers).toMatchObject({ 'content-length': String(rawPayload.length) });
  expect(rawPayload.length).toBeLessThan(500);
  expect(JSON.parse(gunzipSync(rawPayload).toString())).toEqual({ stands });
});
