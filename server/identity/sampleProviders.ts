import { decodeJwt, decodeProtectedHeader } from 'jose';
import { parseFormBody } from '../../kit/form';
import type { SecretEncryption } from '../../kit/secretEncryption';
import { normalizeEmailAddress } from './account';
import { SAMPLE_ACCOUNTS } from './samplePopup';
import type { LinkedProvider } from './types';

/** Maximum length of the provider's data, because it is stored in the account and read at every call. */
const MAX_LENGTH = 1000;
const TOKEN_LIFETIME_MS = 3600_000;

interface Shown extends LinkedProvider {
  /** When the owner confirmed the address; missing for sample accounts, which need no confirmation. */
  shownAt?: number;
}

/**
 * Reads the answer of the simulated sign-in window. Google, Apple and Facebook aren't available here: users choose a
 * shared sample account, or enter their own address and confirm it with a code. The token then has this server's
 * signature. Tokens of real providers are rejected, because they can't be verified here.
 */
export function readSampleCredential(postBody: string, safe: SecretEncryption): Shown | null {
  const sent = parseFormBody(postBody);
  const claims = readClaims(sent.get('id_token') ?? sent.get('access_token') ?? '');
  const text = (value: unknown) =>
    typeof value === 'string' && value && value.length <= MAX_LENGTH ? value : undefined;
  const email = text(claims?.email);
  const [providerId, rawId] = [text(sent.get('providerId')), text(claims?.sub ?? claims?.id)];
  if (!providerId || !rawId) return null;
  const isEverybodys = SAMPLE_ACCOUNTS.some(([, one]) => one === rawId && one === email);
  const shownAt = Number.parseInt(String(claims?.proof), 10);
  const isProven =
    claims?.proof === signSampleCredential(safe, rawId, email, shownAt) && Date.now() - shownAt < TOKEN_LIFETIME_MS;
  if (!isEverybodys && !isProven) return null;
  return {
    providerId,
    rawId,
    email: email && normalizeEmailAddress(email),
    displayName: text(claims?.name) ?? text(claims?.displayName),
    ...(!isEverybodys && { shownAt }),
  };
}

export const signSampleCredential = (safe: SecretEncryption, sub: string, email = '', at = Date.now()) =>
  `${at} ${safe.mark(`provider ${JSON.stringify([sub, email, at])}`)}`;

function readClaims(token: string): Record<string, unknown> | null {
  try {
    if (token.startsWith('{')) return JSON.parse(token);
    return decodeProtectedHeader(token).alg === 'none' ? decodeJwt(token) : null;
  } catch {
    return null;
  }
}
