/*
 * Makes and checks six-digit codes that change every 30 seconds. Both sides derive a code from the
 * shared base32 secret and the number of the time step. The caller has to store the step that a
 * match returns and pass it as `lastStep` next time, or a code would work again.
 */
import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';

const STEP_SECONDS = 30;
const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ234567';

export function createTotpSecret() {
  // 256 is a multiple of 32, so each letter is equally likely.
  return Array.from(randomBytes(32), byte => LETTERS[byte % 32]).join('');
}

export const createTotpUrl = (secret: string, account: string, issuer = 'VESKARA') =>
  `otpauth://totp/${encodeURIComponent(`${issuer}:${account}`)}?secret=${secret}&issuer=${encodeURIComponent(issuer)}`;

export const getTotpTimeStep = (now = Date.now()) => Math.floor(now / 1000 / STEP_SECONDS);

export function computeTotpCode(secret: string, step: number) {
  const counter = Buffer.alloc(8);
  counter.writeBigUInt64BE(BigInt(step));
  const hash = createHmac('sha1', fromBase32(secret)).update(counter).digest();
  // The offset is 0 to 15, so the four bytes read end within the 20 of the hash.
  const offset = hash[hash.length - 1]! & 0xf;
  return String((hash.readUInt32BE(offset) & 0x7fffffff) % 1_000_000).padStart(6, '0');
}

/**
 * Codes of the previous and the next time step are accepted, too. The result is null for a wrong or already used code.
 */
export function findMatchingTotpStep(secret: string, code: string, lastStep: number, now = Date.now()) {
  // `timingSafeEqual` throws on unequal lengths, so anything but six digits has to end here.
  if (!/^\d{6}$/.test(code)) return null;
  const current = getTotpTimeStep(now);
  for (const step of [current, current - 1, current + 1]) {
    const right = timingSafeEqual(Buffer.from(computeTotpCode(secret, step)), Buffer.from(code));
    if (right && step > lastStep) return step;
  }
  return null;
}

function fromBase32(text: string) {
  let bits = 0;
  let value = 0;
  const bytes: number[] = [];
  for (const letter of text) {
    // For `MY`, 12 and 24 give 408 in ten bits: the byte 102, and two bits left over.
    value = (value << 5) | LETTERS.indexOf(letter);
    bits += 5;
    if (bits >= 8) {
      bits -= 8;
      bytes.push((value >> bits) & 0xff);
      value &= (1 << bits) - 1;
    }
  }
  return Buffer.from(bytes);
}
