import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import type { FastifyInstance } from 'fastify';

const compress = promisify(gzip);

/** Shorter answers come in one piece anyway. */
const WORTH = 1400;

/** What a game asks for when it opens is long and full of repetitions: on a slow line it would take seconds. */
export const compressAnswers = (app: FastifyInstance) => {
  app.addHook('onSend', async ({ headers }, reply, answer) => {
    const isText = typeof answer === 'string' && answer.length > WORTH;
    if (!isText || !headers['accept-encoding']?.includes('gzip')) return answer;
    reply.headers({ 'content-encoding': 'gzip', vary: 'accept-encoding' });
    return compress(answer);
  });
};
