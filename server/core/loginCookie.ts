import type { FastifyReply, FastifyRequest } from 'fastify';

/** The only request that it comes with. All others show a token of their own, which no other site can do. */
const PATH = '/user/signUp';
const YEAR = 365 * 24 * 60 * 60;

/** To a browser all ports of a host are one, but each may have a game of its own. */
const nameFor = ({ host }: FastifyRequest) => `player${/:(\d+)$/.exec(host)?.[1] ?? ''}`;

const set = (request: FastifyRequest, reply: FastifyReply, token: string, seconds: number) => {
  const secure = request.protocol === 'https' ? '; Secure' : '';
  const rules = `Path=${PATH}; Max-Age=${seconds}; HttpOnly; SameSite=Strict${secure}`;
  reply.header('set-cookie', `${nameFor(request)}=${token}; ${rules}`);
};

/**
 * Browsers forget what a script has stored, some after a week without a visit. What the server has them
 * keep stays, and brings the player back.
 */
export const LoginCookie = {
  /** Empty when there is none. */
  read(request: FastifyRequest): string {
    const start = `${nameFor(request)}=`;
    const cookies = request.headers.cookie?.split('; ') ?? [];
    return cookies.find((cookie) => cookie.startsWith(start))?.slice(start.length) ?? '';
  },
  keep: (request: FastifyRequest, reply: FastifyReply, token: string) =>
    set(request, reply, token, YEAR),
  forget: (request: FastifyRequest, reply: FastifyReply) => set(request, reply, '', 0),
};
