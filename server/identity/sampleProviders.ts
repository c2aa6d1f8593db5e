import { decodeJwt, decodeProtectedHeader } from 'jose';
import { readForm } from '../../kit/form';
import type { Safe } from '../../kit/safe';
import { emailKey } from './account';
import { SAMPLE_PEOPLE } from './samplePopup';
import type { LinkedProvider } from './types';

/** The account keeps what a provider says of its owner, and is read at every call. */
const LONGEST = 1000;
/** As long as a real provider's token. */
const GOOD_FOR_MS = 3600_000;

interface Shown extends LinkedProvider {
  /** When its owner has shown who they are; the sample accounts need not. */
  shownAt?: number;
}

/**
 * Google, Apple and Facebook can't be reached from here. In their place stand sample accounts, which are everybody's and
 * need no proof. Whoever comes with another address has just shown that they read it: their token holds this server's mark.
 * Tokens signed by a real provider are refused, since nothing here can check them.
 */
export function readSampleCredential(postBody: string, safe: Safe): Shown | null {
  const sent = readForm(postBody);
  const claims = readClaims(sent.get('id_token') ?? sent.get('access_token') ?? '');
  const text = (value: unknown) => (typeof value === 'string' && value && value.length <= LONGEST ? value : undefined);
  const email = text(claims?.email);
  const [providerId, rawId] = [text(sent.get('providerId')), text(claims?.sub ?? claims?.id)];
  if (!providerId || !rawId) return null;
  const isEverybodys = SAMPLE_PEOPLE.some(([, one]) => one === rawId && one === email);
  const shownAt = Number.parseInt(String(claims?.proof), 10);
  const isProven = claims?.proof === proofFor(safe, rawId, email, shownAt) && Date.now() - shownAt < GOOD_FOR_MS;
  if (!isEverybodys && !isProven) return null;
  return {
    providerId,
    rawId,
    email: email && emailKey(email),
    displayName: text(claims?.name) ?? text(claims?.displayName),
    ...(!isEverybodys && { shownAt }),
  };
}

/** What a token holds that nobody else can write. */
export const proofFor = (safe: Safe, sub: string, email = '', at = Date.now()) =>
  `${at} ${safe.mark(`provider ${JSON.stringify([sub, email, at])}`)}`;

function readClaims(token: string): Record<string, unknown> | null {
  try {
    if (token.startsWith('{')) return JSON.parse(token);
    return decodeProtectedHeader(token).alg === 'none' ? decodeJwt(token) : null;
  } catch {
    return null;
  }
}
