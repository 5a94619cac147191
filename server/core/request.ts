import type { FastifyRequest } from 'fastify';
import { refuse } from './refuse';

const LONGEST_KEY = 100;

export const tokenOf = (request: FastifyRequest) =>
  request.headers.authorization?.replace(/^Bearer /, '') ?? '';

/** What a repeated request has in common with the first one. It is saved with the player. */
export const keyOf = (request: FastifyRequest) => {
  const key = request.headers['idempotency-key'];
  if (typeof key !== 'string' || key === '') return undefined;
  if (key.length > LONGEST_KEY) return refuse(400, 'The Idempotency-Key is too long');
  return `${request.routeOptions.url} ${key}`;
};

/** It goes into every answer, so it must not bring anything else with it. */
export const originOf = ({ protocol, host }: FastifyRequest) =>
  /^[\w.:[\]-]+$/.test(host)
    ? `${protocol === 'https' ? 'https' : 'http'}://${host}`
    : refuse(400, 'Not a host');
