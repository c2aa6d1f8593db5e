import { randomBytes } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { errors, type JWTPayload, jwtVerify, SignJWT } from 'jose';
import { LRUCache } from 'lru-cache';

/** The key is made at the first start; only this user of the machine can read it. */
function readKey(folder: string | null): Uint8Array {
  if (!folder) return randomBytes(32);
  const file = join(folder, 'token.key');
  if (!existsSync(file)) {
    mkdirSync(folder, { recursive: true, mode: 0o700 });
    writeFileSync(file, randomBytes(32), { mode: 0o600, flag: 'wx' });
  }
  return readFileSync(file);
}

/** What a token is good for. One made for one purpose never serves another. */
export type TokenUse = 'identity' | 'refresh' | 'custom' | 'session' | 'challenge' | 'stepUp' | 'upload';

/** A call's token is read twice: who waits, and who may go on. */
const KNOWN_MS = 60_000;

export function createTokens(folder: string | null) {
  const key = readKey(folder);
  const known = new LRUCache<string, JWTPayload>({ max: 10_000, ttl: KNOWN_MS });
  return {
    key,
    sign: (use: TokenUse, claims: JWTPayload, seconds: number) =>
      new SignJWT(claims)
        .setProtectedHeader({ alg: 'HS256', typ: 'JWT' })
        .setIssuer('veskara-local')
        .setAudience(use)
        .setIssuedAt()
        .setExpirationTime(`${seconds}s`)
        .sign(key),
    /** The token's claims, or null when it is forged, expired or made for something else. */
    read: async (use: TokenUse, token: string): Promise<JWTPayload | null> => {
      const before = use === 'identity' ? known.get(token) : undefined;
      if (before?.exp && before.exp * 1000 > Date.now()) return before;
      try {
        const options = { issuer: 'veskara-local', audience: use, algorithms: ['HS256'] };
        const { payload } = await jwtVerify(token, key, options);
        if (use === 'identity') known.set(token, payload);
        return payload;
      } catch (error) {
        if (error instanceof errors.JOSEError) return null;
        throw error;
      }
    },
  };
}

export type Tokens = ReturnType<typeof createTokens>;
