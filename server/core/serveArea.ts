import type { FastifyInstance } from 'fastify';
import type { Area, Call } from './area';
import { LoginCookie } from './loginCookie';
import { withOrigin } from './origin';
import type { Players } from './Players';
import type { Player } from './player';
import { refuse } from './refuse';
import { keyOf, originOf, tokenOf } from './request';
import { inLanguage } from './words';

type World = Pick<Call<never>, 'random' | 'isOn' | 'records'> & {
  players: Players;
  now: () => number;
};

/** Lets the game ask what the area answers. */
export const serveArea = (
  app: FastifyInstance,
  { path, routes }: Area,
  { players, now, ...world }: World,
) => {
  for (const { method, path: end, fields, answer, again, isReport } of routes) {
    const isPost = method === 'POST';
    app.route({
      method,
      url: path + end,
      schema: isPost ? { body: fields } : { querystring: fields },
      // One request sends its fields in the query although it is a POST.
      preValidation: async (request) => {
        if (isPost) request.body = { ...(request.query as object), ...(request.body as object) };
      },
      handler: async (request, reply) => {
        const origin = originOf(request);
        const input = (isPost ? request.body : request.query) as never;
        const ask = (how: typeof answer) => async (player: Player) =>
          inLanguage(await how({ ...world, player, input, now: now() }), player.languageCode);

        const given = await players.change(
          tokenOf(request),
          { key: isPost ? keyOf(request) : undefined, isReport, again: again && ask(again) },
          ask(answer),
        );
        if (!given) return refuse(401, 'Unknown player');
        // Of an account that has been linked: it may lead to another player.
        if ('newToken' in given) LoginCookie.keep(request, reply, String(given.newToken));
        reply.type('application/json; charset=utf-8');
        return withOrigin(given, origin);
      },
    });
  }
};
