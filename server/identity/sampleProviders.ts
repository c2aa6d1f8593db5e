import { decodeJwt, decodeProtectedHeader } from 'jose';
import { readForm } from '../kit/form';
import { emailKey, type LinkedProvider } from './account';

/** The account keeps what a provider says of its owner, and is read at every call. */
const LONGEST = 1000;

/**
 * Google, Apple and Facebook can't be reached from here. In their place stand sample accounts whose tokens are plain
 * JSON or unsigned: good enough to try every road into the application, and the reason why this server must never
 * stand on the open network. Tokens signed by a real provider are refused, since nothing here can check them.
 */
export function readSampleCredential(postBody: string): LinkedProvider | null {
  const sent = readForm(postBody);
  const claims = readClaims(sent.get('id_token') ?? sent.get('access_token') ?? '');
  const text = (value: unknown) => (typeof value === 'string' && value && value.length <= LONGEST ? value : undefined);
  const email = text(claims?.email);
  const [providerId, rawId] = [text(sent.get('providerId')), text(claims?.sub ?? claims?.id)];
  if (!providerId || !rawId) return null;
  return {
    providerId,
    rawId,
    email: email && emailKey(email),
    displayName: text(claims?.name) ?? text(claims?.displayName),
    photoUrl: text(claims?.picture) ?? text(claims?.photoUrl),
  };
}

function readClaims(token: string): Record<string, unknown> | null {
  try {
    if (token.startsWith('{')) return JSON.parse(token);
    return decodeProtectedHeader(token).alg === 'none' ? decodeJwt(token) : null;
  } catch {
    return null;
  }
}
