import { randomUUID } from 'node:crypto';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { Type } from 'typebox';
import { refuse } from '../core/refuse';
import { signIdentity } from './identity';

const EMAILS = ['strawberry', 'tangerine', 'kiwi'].map((name) => `${name}@fruit.example`);

const LIFETIME = 10 * 60_000;

const HERE = /^(::1|(::ffff:)?127\.[\d.]+)$/;
const OWN_PAGE = /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/;

/**
 * A request may claim any address, but not hide the one that it came from. A server that others reach through
 * a proxy may not know them by address, but by their page.
 */
const isFromHere = ({ ips, headers: { origin } }: FastifyRequest) =>
  ips?.every((ip) => HERE.test(ip)) && (!origin || OWN_PAGE.test(origin));

/** Accounts to try linking with, in place of Google and Apple. Only this machine gets them. */
export const testIdentities = (app: FastifyInstance, now: () => number) => {
  const fields = Type.Object({ type: Type.Enum(['android', 'apple']) });

  app.post<{ Body: Type.Static<typeof fields> }>(
    '/testIdentities',
    { schema: { body: fields } },
    async (request) => {
      if (!isFromHere(request)) return refuse(404, 'Not found');
      const { type } = request.body;
      const identities = EMAILS.map((email) => {
        const nonce = type === 'apple' ? randomUUID() : undefined;
        return {
          email,
          nonce,
          token: signIdentity({ type, email, nonce, until: now() + LIFETIME }),
        };
      });
      return { identities };
    },
  );
};
