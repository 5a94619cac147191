import { parse } from 'node:querystring';
import fastify, { type FastifyRequest } from 'fastify';
import { account } from './account/account';
import { testIdentities } from './account/testIdentities';
import { areas } from './areas';
import type { Call } from './core/area';
import { serveFiles } from './core/files';
import { withOrigin } from './core/origin';
import { Players } from './core/Players';
import { servePages } from './core/pages';
import { Records } from './core/Records';
import { refuse } from './core/refuse';
import type { Switch } from './core/switches';
import { inLanguage } from './core/words';

export interface Surroundings {
  dataDir: string;
  /** The folder of the game's export. */
  game: string;
  now?: () => number;
  random?: () => number;
  /** Names of `Switch`es. */
  switches?: string[];
}

const tokenOf = (request: FastifyRequest) =>
  request.headers.authorization?.replace(/^Bearer /, '') ?? '';

const keyOf = (request: FastifyRequest) => {
  const key = request.headers['idempotency-key'];
  return typeof key === 'string' ? `${request.routeOptions.url} ${key}` : undefined;
};

/** It goes into every answer, so it must not bring anything else with it. */
const originOf = ({ protocol, host }: FastifyRequest) =>
  /^[\w.:[\]-]+$/.test(host) ? `${protocol}://${host}` : refuse(400, 'Not a host');

/** What "1e400" becomes. No limit of a field keeps it out. */
const isEndless = (value: unknown): boolean =>
  Array.isArray(value) ? value.some(isEndless) : value === Infinity || value === -Infinity;

const refuseEndless = (fields: unknown) => {
  for (const [name, value] of Object.entries(fields ?? {})) {
    if (isEndless(value)) refuse(400, `${name} is too large`);
  }
};

/** The whole server, without a port: tests inject requests, and drive the clock and chance. */
export const buildServer = async ({
  dataDir,
  game,
  now = Date.now,
  random = Math.random,
  switches = [],
}: Surroundings) => {
  const app = fastify({
    trustProxy: 'loopback',
    routerOptions: {
      // Lists travel as key[]=1&key[]=2.
      querystringParser: (text) =>
        Object.fromEntries(
          Object.entries(parse(text)).map(([key, value]) => [key.replace(/\[\]$/, ''), value]),
        ),
    },
  });
  const records = new Records(dataDir);
  const players = new Players(records);
  const isOn = (name: Switch) => switches.includes(name);

  app.setErrorHandler((error: Error & { statusCode?: number }, request, reply) => {
    const statusCode = error.statusCode ?? 500;
    if (statusCode >= 500) console.error(`${request.method} ${request.routeOptions.url}`, error);
    const message = statusCode >= 500 ? 'The server failed' : error.message;
    return reply.code(statusCode).send({ statusCode, message });
  });

  app.addHook('preHandler', async ({ query, body }) => {
    refuseEndless(query);
    refuseEndless(body);
  });

  account(app, players, { tokenOf, keyOf, now });
  testIdentities(app, now);
  for (const { path, routes } of areas) {
    for (const route of routes) {
      app.route({
        method: route.method,
        url: path + route.path,
        schema: route.method === 'GET' ? { querystring: route.fields } : { body: route.fields },
        // One request sends its fields in the query although it is a POST.
        preValidation: async (request) => {
          if (route.method === 'POST') {
            request.body = { ...(request.query as object), ...(request.body as object) };
          }
        },
        handler: async (request, reply) => {
          const origin = originOf(request);
          const input = (route.method === 'GET' ? request.query : request.body) as never;
          const key = route.method === 'POST' ? keyOf(request) : undefined;
          const answer = await players.change(tokenOf(request), key, async (player) => {
            const call: Call<never> = { player, input, now: now(), random, isOn, records };
            return inLanguage(await route.answer(call), player.languageCode);
          });
          if (!answer) return refuse(401, 'Unknown player');
          reply.type('application/json; charset=utf-8');
          return withOrigin(JSON.stringify(answer), origin);
        },
      });
    }
  }
  servePages(app);
  await serveFiles(app, game);
  return app;
};
