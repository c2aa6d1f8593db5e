import { createHash, randomBytes, randomInt, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';
import { FairQueue } from '../../kit/fairQueue';

const derive = promisify<string, Buffer, number, Buffer>(scrypt);
const PASSWORD_BYTES = 32;

/** The machine has few threads for this, and files are read and written by the same. */
const queue = new FairQueue(2);

/** Takes a while, on purpose. */
const preparedInTurn = (password: string, salt: Buffer) =>
  queue.run(() => derive(prepared(password), salt, PASSWORD_BYTES));

/** A longer one is never accepted; preparing it would take time all the same. */
export const LONGEST_PASSWORD = 1000;
const prepared = (password: string) => password.slice(0, LONGEST_PASSWORD + 1).normalize('NFKC');

export async function hashPassword(password: string) {
  const salt = randomBytes(16);
  const hash = await preparedInTurn(password, salt);
  return `${salt.toString('base64')}.${hash.toString('base64')}`;
}

const NOBODY = `${'A'.repeat(22)}==.${'A'.repeat(43)}=`;

/** Without a hash to compare with it takes as long and says no, so that the time tells nothing about who exists. */
export async function isPassword(password: string, stored: string | undefined) {
  const [salt = '', hash = ''] = (stored ?? NOBODY).split('.');
  const made = await preparedInTurn(password, Buffer.from(salt, 'base64'));
  return timingSafeEqual(made, Buffer.from(hash, 'base64')) && stored !== undefined;
}

/** For secrets that are random and long by themselves, such as session ids. */
export const digest = (secret: string) => createHash('sha256').update(secret).digest('hex');

/** Two groups of digits alone: they go into the field for an authenticator's code, where phones offer nothing else. */
export function recoveryCode() {
  const group = () => String(randomInt(1_000_000)).padStart(6, '0');
  return `${group()}-${group()}`;
}

/** Letters and digits that nobody takes for each other. */
const SIGNS = '23456789ABCDEFGHJKLMNPQRSTUVWXYZ';

/** The same for whoever can type letters, too: as short, and nobody comes upon it who tries thousands in a second. */
export function letterCode() {
  const group = () => Array.from({ length: 4 }, () => SIGNS[randomInt(SIGNS.length)]).join('');
  return [group(), group(), group()].join('-');
}

/** A recovery code as it was given out, however it was typed: the keys of some phones have no hyphen. */
export function readRecoveryCode(typed: string) {
  const code = typed.replace(/[\s-]/g, '').toUpperCase();
  return `${code.slice(0, code.length / 2)}-${code.slice(code.length / 2)}`;
}
