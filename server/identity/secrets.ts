import { createHash, randomBytes, randomInt, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';
import { FairQueue } from '../../kit/fairQueue';

const derive = promisify<string, Buffer, number, Buffer>(scrypt);
const PASSWORD_BYTES = 32;

/** Hashing uses the same few threads as file access, so only two run at once. */
const queue = new FairQueue(2);

const derivePasswordHash = (password: string, salt: Buffer) =>
  queue.run(() => derive(prepared(password), salt, PASSWORD_BYTES));

export const MAX_PASSWORD_LENGTH = 1000;
const prepared = (password: string) => password.slice(0, MAX_PASSWORD_LENGTH + 1).normalize('NFKC');

export async function hashPassword(password: string) {
  const salt = randomBytes(16);
  const hash = await derivePasswordHash(password, salt);
  return `${salt.toString('base64')}.${hash.toString('base64')}`;
}

const NOBODY = `${'A'.repeat(22)}==.${'A'.repeat(43)}=`;

/**
 * Without a stored hash it takes equally long and returns false, so that the time doesn't reveal whether an account
 * exists.
 */
export async function isCorrectPassword(password: string, stored: string | undefined) {
  const [salt = '', hash = ''] = (stored ?? NOBODY).split('.');
  const made = await derivePasswordHash(password, Buffer.from(salt, 'base64'));
  return timingSafeEqual(made, Buffer.from(hash, 'base64')) && stored !== undefined;
}

/** Use this hash only for long random secrets, such as session ids, not for passwords. */
export const hashRandomSecret = (secret: string) => createHash('sha256').update(secret).digest('hex');

/** Two groups of digits, because on phones the input field offers only a numeric keyboard. */
export function createRecoveryCode() {
  const group = () => String(randomInt(1_000_000)).padStart(6, '0');
  return `${group()}-${group()}`;
}

const UNAMBIGUOUS_CHARACTERS = '23456789ABCDEFGHJKLMNPQRSTUVWXYZ';

export function createLetterCode() {
  const group = () =>
    Array.from({ length: 4 }, () => UNAMBIGUOUS_CHARACTERS[randomInt(UNAMBIGUOUS_CHARACTERS.length)]).join('');
  return [group(), group(), group()].join('-');
}

/** Normalizes a typed recovery code, because some phone keyboards have no hyphen. */
export function normalizeRecoveryCode(typed: string) {
  const code = typed.replace(/[\s-]/g, '').toUpperCase();
  return `${code.slice(0, code.length / 2)}-${code.slice(code.length / 2)}`;
}
