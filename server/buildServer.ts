import { parse } from 'node:querystring';
import fastify from 'fastify';
import { account } from './account/account';
import { testIdentities } from './account/testIdentities';
import { areas } from './areas';
import { compressAnswers } from './core/compressAnswers';
import { asWebp, serveFiles } from './core/files';
import { guard } from './core/guard';
import { Players } from './core/Players';
import { servePages } from './core/pages';
import { Records } from './core/Records';
import { serveArea } from './core/serveArea';
import type { Switch } from './core/switches';

interface Surroundings {
  dataDir: string;
  /** The folder of the game's export. */
  game: string;
  now?: () => number;
  random?: () => number;
  /** Names of `Switch`es. */
  switches?: string[];
}

/** So long may a request take to arrive. */
const PATIENCE = 20_000;
/** When nothing has moved on a line for so long, it is closed: what nobody reads would lie there for good. */
const SILENCE = 120_000;
/** In bytes: several times the longest message to the support. */
const LARGEST_BODY = 100_000;

/** The whole server, without a port: tests inject requests, and drive the clock and chance. */
export const buildServer = async ({
  dataDir,
  game,
  now = Date.now,
  random = Math.random,
  switches = [],
}: Surroundings) => {
  const app = fastify({
    // A proxy may run on any machine. What a stranger claims here must change nothing but their own answers.
    trustProxy: true,
    rewriteUrl: ({ url = '/' }) => asWebp(url),
    bodyLimit: LARGEST_BODY,
    requestTimeout: PATIENCE,
    connectionTimeout: SILENCE,
    // Node keeps to the first limit only together with the second.
    http: { headersTimeout: PATIENCE, connectionsCheckingInterval: PATIENCE / 4 },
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

  guard(app);
  compressAnswers(app);
  account(app, players, now);
  if (isOn('testAccounts')) testIdentities(app, now);
  for (const area of areas) serveArea(app, area, { players, now, random, isOn, records });
  servePages(app);
  await serveFiles(app, game);
  return app;
};
