import type { FastifyInstance } from 'fastify';
import { Type } from 'typebox';
import type { Players } from '../core/Players';
import { keyOf, tokenOf } from '../core/request';

/** The two requests that come without a known player. */
export const account = (app: FastifyInstance, players: Players, now: () => number) => {
  const signUp = Type.Object({
    languageId: Type.Integer({ minimum: 1, maximum: 5 }),
    languageCode: Type.Optional(Type.String({ maxLength: 10 })),
  });

  app.post<{ Body: Type.Static<typeof signUp> }>(
    '/user/signUp',
    { schema: { body: signUp } },
    async (request) => {
      const { languageId, languageCode = 'en' } = request.body;
      const loginToken = await players.signUp(keyOf(request), (player) => {
        Object.assign(player, { languageId, languageCode, since: now() });
      });
      return { loginToken };
    },
  );

  const logIn = Type.Object({ languageCode: Type.Optional(Type.String({ maxLength: 10 })) });

  // A client with an unknown token signs up afresh after "logout"; an error would lock it out.
  app.post<{ Body: Type.Static<typeof logIn> }>(
    '/user/logIn',
    { schema: { body: logIn } },
    async (request) => {
      const loginToken = tokenOf(request);
      const known = await players.change(loginToken, {}, (player) => {
        player.languageCode = request.body.languageCode ?? player.languageCode;
        player.loggedIn = now();
        return { logInResponse: 'login', loginToken };
      });
      return known ?? { logInResponse: 'logout' };
    },
  );
};
