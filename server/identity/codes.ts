import { LRUCache } from 'lru-cache';
import { ApiError, badRequest } from '../../kit/errors';
import type { Mail } from '../../kit/mail';
import { RateLimiter } from '../../kit/rateLimiter';
import type { Safe } from '../../kit/safe';
import type { Store } from '../collections';
import { accountByEmail, emailKey, isMailbox, mailboxOf } from './account';
import { deviceOf, type Guesses, isKnownDevice } from './guesses';
import { digest, letterCode } from './secrets';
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
  mail: Mail;
  safe: Safe;
  guess: Guesses;
}

/** Whoever reads an address, or says so. */
interface Reader {
  email: string;
  code: string;
  /** The device that asked for the code. */
  deviceId: string | null;
}

function checked(email: string) {
  const to = emailKey(email);
  if (!isMailbox(to)) throw badRequest('Please enter a valid e-mail address.');
  return to;
}

const wrongCode = () => badRequest('This code is wrong or has run out. Please ask for a new one.');

/**
 * Codes that prove who reads an address. Each is good once, for what it was asked for. The short ones are good only on
 * the device that asked: nobody else's request or guesses come between.
 *
 * A code follows from whom it is for and when, so that it outlives a restart of the server.
 */
export function createCodes({ store, mail, safe, guess }: Services) {
  const used = new LRUCache<string, true>({ max: MAX_KEPT, ttl: 2 * GOOD_FOR_MS });
  const resets = new LRUCache<string, Pick<Account, '_id' | 'era'>>({ max: MAX_KEPT, ttl: GOOD_FOR_MS });
  /** Letters to one mailbox: those that one device asks for, and all devices that the account doesn't know. */
  const ofDevice = new RateLimiter(10, 100 * 60_000);
  const ofUnknownDevices = new RateLimiter(30, 300 * 60_000);

  const codeOf = (reader: string, ago = 0) => safe.digits(`${reader} ${Math.floor(Date.now() / GOOD_FOR_MS) - ago}`);
  const readerOf = (purpose: CodePurpose, to: string, deviceId: string | null) =>
    `${purpose} ${to} ${digest(deviceId ?? '')}`;

  function mayWrite(what: 'code' | 'reset', to: string, deviceId: string | null) {
    const mailbox = `${what} ${mailboxOf(to)}`;
    if (!ofDevice.take(`${mailbox} ${deviceOf(deviceId)}`)) return false;
    return isKnownDevice(accountByEmail(store, to), deviceId) || ofUnknownDevices.take(mailbox);
  }

  return {
    send: (purpose: CodePurpose, email: string, deviceId: string | null) => {
      const to = checked(email);
      if (!mayWrite('code', to, deviceId))
        throw new ApiError(429, 'Too many codes were asked for. Please try again in a few minutes.');
      const reader = readerOf(purpose, to, deviceId);
      const content = codeOf(reader);
      used.delete(`${reader} ${content}`);
      mail.send({ to, subject: letters[purpose], content });
    },

    /** Refuses a wrong code. A right one is used up by the function that this answers, together with what it is for. */
    prove: async (purpose: CodePurpose, { email, code, deviceId }: Reader) => {
      const to = emailKey(email);
      const reader = readerOf(purpose, to, deviceId);
      const typed = code.trim();
      const isUsed = () => used.has(`${reader} ${typed}`);
      const claim = { account: accountByEmail(store, to), named: to, deviceId };
      const isRight = await guess('code', claim, () => [0, 1].some(ago => codeOf(reader, ago) === typed));
      if (!isRight || isUsed()) throw wrongCode();
      return () => {
        if (isUsed()) throw wrongCode();
        used.set(`${reader} ${typed}`, true);
      };
    },

    /**
     * The code for a new password is too long to guess, and works on any device: its link may be opened on another.
     * Without such an account nothing is sent, and nobody who asks can tell.
     */
    sendReset: (email: string, link: string, deviceId: string | null) => {
      const to = checked(email);
      const account = accountByEmail(store, to);
      if (!account || !mayWrite('reset', to, deviceId)) return;
      const code = letterCode();
      resets.set(code, { _id: account._id, era: account.era });
      mail.send({ to, subject: 'Reset your password', content: `${code} at ${link}` });
    },

    /** Refuses a wrong code; the function answers the account that gets the new password, once. */
    proveReset: (email: string, typed: string) => {
      const code = typed.trim().toUpperCase();
      const find = (): Account => {
        const asked = resets.get(code);
        const account = store.accounts.get(asked?._id);
        if (!account || account.email !== emailKey(email) || account.era !== asked?.era) throw wrongCode();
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
