import { decodeJwt, decodeProtectedHeader } from 'jose';
import { readForm } from '../kit/form';
import type { LinkedProvider } from './account';

/**
 * Google, Apple and Facebook can't be reached from here. In their place stand sample accounts whose tokens are plain
 * JSON or unsigned: good enough to try every road into the application, and the reason why this server must never
 * stand on the open network. Tokens signed by a real provider are refused, since nothing here can check them.
 */
export function readSampleCredential(postBody: string): LinkedProvider | null {
  const sent = readForm(postBody);
  const providerId = sent.get('providerId');
  const claims = readClaims(sent.get('id_token') ?? sent.get('access_token') ?? '');
  const rawId = claims?.sub ?? claims?.id;
  if (!providerId || typeof rawId !== 'string' || !rawId) return null;
  const text = (value: unknown) => (typeof value === 'string' && value ? value : undefined);
  return {
    providerId,
    rawId,
    email: text(claims?.email)?.toLowerCase(),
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
