/*
 * Signs and checks HS256 tokens with one secret key, read from a file in the given folder or,
 * without a folder, made anew for each service. The purpose is signed in as the audience and must
 * match on reading. Checked identity tokens go into a cache that the next read asks first.
 */
import { randomBytes } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { errors, type JWTPayload, jwtVerify, SignJWT } from 'jose';
import { LRUCache } from 'lru-cache';

function readKey(folder: string | null): Uint8Array {
  if (!folder) return randomBytes(32);
  const file = join(folder, 'token.key');
  if (!existsSync(file)) {
    mkdirSync(folder, { recursive: true, mode: 0o700 });
    // With `wx` the write fails if the file has appeared since the check; replacing a key would
    // invalidate every token signed with it.
    writeFileSync(file, randomBytes(32), { mode: 0o600, flag: 'wx' });
  }
  return readFileSync(file);
}

export type TokenPurpose = 'identity' | 'refresh' | 'custom' | 'session' | 'challenge' | 'stepUp' | 'upload';

/** How long a checked token is cached, because each call checks it twice: for the queue and for authentication. */
const KNOWN_MS = 60_000;

export function createTokenService(folder: string | null) {
  const key = readKey(folder);
  const known = new LRUCache<string, JWTPayload>({ max: 10_000, ttl: KNOWN_MS });
  return {
    key,
    sign: (use: TokenPurpose, claims: JWTPayload, seconds: number) =>
      new SignJWT(claims)
        .setProtectedHeader({ alg: 'HS256', typ: 'JWT' })
        .setIssuer('veskara-local')
        .setAudience(use)
        .setIssuedAt()
        .setExpirationTime(`${seconds}s`)
        .sign(key),
    /** The claims of the token; null if it is forged, expired or for another purpose. */
    read: async (use: TokenPurpose, token: string): Promise<JWTPayload | null> => {
      const before = use === 'identity' ? known.get(token) : undefined;
      // A token cached with 20 seconds left stays for up to 60, so its expiry is tested again, in
      // milliseconds.
      if (before?.exp && before.exp * 1000 > Date.now()) return before;
      try {
        const options = { issuer: 'veskara-local', audience: use, algorithms: ['HS256'] };
        const { payload } = await jwtVerify(token, key, options);
        if (use === 'identity') known.set(token, payload);
        return payload;
      } catch (error) {
        // Other errors are not about the token and must not pass for a bad one.
        if (error instanceof errors.JOSEError) return null;
        throw error;
      }
    },
  };
}

export type TokenService = ReturnType<typeof createTokenService>;
