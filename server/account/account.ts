import type { FastifyInstance } from 'fastify';
import { Type } from 'typebox';
import { LoginCookie } from '../core/loginCookie';
import type { Players } from '../core/Players';
import { keyOf, tokenOf } from '../core/request';

/** The two requests that come without a known player. */
export const account = (app: FastifyInstance, players: Players, now: () => number) => {
  /** False when nobody has this token. */
  const logIn = async (token: string, languageCode?: string) => {
    const known = await players.change(token, {}, (player) => {
      player.languageCode = languageCode ?? player.languageCode;
      player.loggedIn = now();
      return {};
    });
    return known !== undefined;
  };

  const signUpFields = Type.Object({
    languageId: Type.Integer({ minimum: 1, maximum: 5 }),
    languageCode: Type.Optional(Type.String({ maxLength: 10 })),
  });

  app.post<{ Body: Type.Static<typeof signUpFields> }>(
    '/user/signUp',
    { schema: { body: signUpFields } },
    async (request, reply) => {
      const { languageId, languageCode = 'en' } = request.body;
      const kept = LoginCookie.read(request);
      const loginToken = (await logIn(kept, languageCode))
        ? kept
        : await players.signUp(keyOf(request), (player) => {
            Object.assign(player, { languageId, languageCode, since: now() });
          });
      LoginCookie.keep(request, reply, loginToken);
      return { loginToken };
    },
  );

  const logInFields = Type.Object({ languageCode: Type.Optional(Type.String({ maxLength: 10 })) });

  // A client with an unknown token signs up afresh after "logout"; an error would lock it out.
  app.post<{ Body: Type.Static<typeof logInFields> }>(
    '/user/logIn',
    { schema: { body: logInFields } },
    async (request, reply) => {
      const loginToken = tokenOf(request);
      if (!(await logIn(loginToken, request.body.languageCode))) {
        LoginCookie.forget(request, reply);
        return { logInResponse: 'logout' };
      }
      LoginCookie.keep(request, reply, loginToken);
      return { logInResponse: 'login', loginToken };
    },
  );
};
