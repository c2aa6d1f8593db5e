import { LRUCache } from 'lru-cache';
import { ApiError, badRequest } from '../../kit/errors';
import type { MailService } from '../../kit/mail';
import { RateLimiter } from '../../kit/rateLimiter';
import type { SecretEncryption } from '../../kit/secretEncryption';
import type { Store } from '../collections';
import { findAccountByEmail, getMailboxForRateLimit, isValidEmailAddress, normalizeEmailAddress } from './account';
import { getDeviceKey, isKnownDevice, type SignInGuessLimiter } from './guesses';
import { createLetterCode, hashRandomSecret } from './secrets';
import type { Account } from './types';

const GOOD_FOR_MS = 15 * 60_000;
const MAX_KEPT = 100_000;

const letters = {
  address: 'Your VESKARA code',
  newAddress: 'Confirm your new address',
};
type CodePurpose = keyof typeof letters;

interface Services {
  store: Store;
  mail: MailService;
  safe: SecretEncryption;
  guess: SignInGuessLimiter;
}

/** A user who claims to own an e-mail address. */
interface Reader {
  email: string;
  code: string;
  deviceId: string | null;
}

function checked(email: string) {
  const to = normalizeEmailAddress(email);
  if (!isValidEmailAddress(to)) throw badRequest('Please enter a valid email address.');
  return to;
}

const wrongCode = () => badRequest('This code is wrong or has expired. Please request a new one.');

/**
 * One-time codes that prove who owns an e-mail address, each for one purpose. Short codes work only on the device that
 * requested them, so that other devices can't guess or replace them. Codes are computed from the address, purpose and
 * time, so they stay valid after a restart.
 */
export function createEmailCodeService({ store, mail, safe, guess }: Services) {
  const used = new LRUCache<string, true>({ max: MAX_KEPT, ttl: 2 * GOOD_FOR_MS });
  const resets = new LRUCache<string, Pick<Account, '_id' | 'era'>>({ max: MAX_KEPT, ttl: GOOD_FOR_MS });
  /** Rate limits for e-mails to one mailbox: for each device, and for all unknown devices together. */
  const ofDevice = new RateLimiter(10, 100 * 60_000);
  const ofUnknownDevices = new RateLimiter(30, 300 * 60_000);

  const codeOf = (reader: string, ago = 0) => safe.digits(`${reader} ${Math.floor(Date.now() / GOOD_FOR_MS) - ago}`);
  const readerOf = (purpose: CodePurpose, to: string, deviceId: string | null) =>
    `${purpose} ${to} ${hashRandomSecret(deviceId ?? '')}`;

  function mayWrite(what: 'code' | 'reset', to: string, deviceId: string | null) {
    const mailbox = `${what} ${getMailboxForRateLimit(to)}`;
    if (!ofDevice.take(`${mailbox} ${getDeviceKey(deviceId)}`)) return false;
    return isKnownDevice(findAccountByEmail(store, to), deviceId) || ofUnknownDevices.take(mailbox);
  }

  return {
    send: (purpose: CodePurpose, email: string, deviceId: string | null) => {
      const to = checked(email);
      if (!mayWrite('code', to, deviceId))
        throw new ApiError(429, 'Too many codes were requested. Please try again in a few minutes.');
      const reader = readerOf(purpose, to, deviceId);
      const content = codeOf(reader);
      used.delete(`${reader} ${content}`);
      mail.send({ to, subject: letters[purpose], content });
    },

    /**
     * For a correct code, the result is a function that marks it as used; call it in the transaction that the code
     * allows.
     */
    prove: async (purpose: CodePurpose, { email, code, deviceId }: Reader) => {
      const to = normalizeEmailAddress(email);
      const reader = readerOf(purpose, to, deviceId);
      const typed = code.trim();
      const isUsed = () => used.has(`${reader} ${typed}`);
      const claim = { account: findAccountByEmail(store, to), named: to, deviceId };
      const isRight = await guess('code', claim, () => [0, 1].some(ago => codeOf(reader, ago) === typed));
      if (!isRight || isUsed()) throw wrongCode();
      return () => {
        if (isUsed()) throw wrongCode();
        used.set(`${reader} ${typed}`, true);
      };
    },

    /**
     * Sends a link for a new password. Its code works on any device, because the link may be opened on another one, and
     * is therefore too long to guess. Unknown addresses get no e-mail, but the response is the same.
     */
    sendReset: (email: string, link: string, deviceId: string | null) => {
      const to = checked(email);
      const account = findAccountByEmail(store, to);
      if (!account || !mayWrite('reset', to, deviceId)) return;
      const code = createLetterCode();
      resets.set(code, { _id: account._id, era: account.era });
      mail.send({ to, subject: 'Reset your password', content: `${code} at ${link}` });
    },

    /** Checks the code; the returned function marks it as used and returns the account. */
    proveReset: (email: string, typed: string) => {
      const code = typed.trim().toUpperCase();
      const find = (): Account => {
        const asked = resets.get(code);
        const account = store.accounts.get(asked?._id);
        if (!account || account.email !== normalizeEmailAddress(email) || account.era !== asked?.era) throw wrongCode();
        return account;
      };
      find();
      return () => {
        const account = find();
        resets.delete(code);
        return account;
      };
    },
  };
}
