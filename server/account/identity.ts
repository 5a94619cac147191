import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { Type } from 'typebox';
import type { SocialLoginInfo } from '../../src/api/records';
import { refuse } from '../core/refuse';

/**
 * Who a player is elsewhere. Google and Apple need keys of their own, so this server signs test
 * identities itself (see testIdentities.ts); their tokens end with the server.
 */
interface Claims extends SocialLoginInfo {
  /** Apple ties a token to one sign-in with it. */
  nonce?: string;
  /** In ms. */
  until: number;
}

export const IdentityFields = {
  type: Type.Enum(['android', 'apple']),
  token: Type.String({ minLength: 1, maxLength: 5000 }),
  nonce: Type.Optional(Type.String({ maxLength: 200 })),
};

const secret = randomBytes(32);

const signatureOf = (text: string) => createHmac('sha256', secret).update(text).digest();

export const signIdentity = (claims: Claims): string => {
  const text = Buffer.from(JSON.stringify(claims)).toString('base64url');
  return `${text}.${signatureOf(text).toString('base64url')}`;
};

const claimsIn = (token: string): Claims | undefined => {
  const [text = '', signature = ''] = token.split('.');
  const [given, wanted] = [Buffer.from(signature, 'base64url'), signatureOf(text)];
  if (given.length !== wanted.length || !timingSafeEqual(given, wanted)) return undefined;
  return JSON.parse(Buffer.from(text, 'base64url').toString());
};

interface SignedIn {
  type: string;
  token: string;
  nonce?: string;
}

/** Whom the token names. Refuses one that is forged, too old or meant for another sign-in. */
export const identityOf = ({ type, token, nonce }: SignedIn, now: number): SocialLoginInfo => {
  const claims = claimsIn(token);
  if (claims?.type !== type || claims.nonce !== nonce || claims.until < now) {
    return refuse(403, 'Not a valid identity');
  }
  return { type: claims.type, email: claims.email };
};
