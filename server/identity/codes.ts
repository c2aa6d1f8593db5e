import { WHOLE_EMAIL_REGEX } from '@/constants/account';
import type { Store } from '../collections';
import { ApiError, badRequest } from '../kit/errors';
import { Expiring } from '../kit/expiring';
import type { Mail } from '../kit/mail';
import { type Account, accountByEmail, emailKey } from './account';
import type { Attempts } from './attempts';
import { recoveryCode, sixDigits } from './secrets';

const GOOD_FOR_MS = 15 * 60_000;
const LONGEST_ADDRESS = 254;
/** So many devices may wait for a code at one address: with more, one of them would soon guess its own. */
const MOST_DEVICES = 20;

const letters = {
  address: 'Your VESKARA code',
  newAddress: 'Confirm your new address',
};
type CodePurpose = keyof typeof letters;

interface Services {
  store: Store;
  mail: Mail;
  attempts: Attempts;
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
  if (to.length > LONGEST_ADDRESS || !WHOLE_EMAIL_REGEX.test(to))
    throw badRequest('Please enter a valid e-mail address.');
  return to;
}

const wrongCode = () => badRequest('This code is wrong or has run out. Please ask for a new one.');

/**
 * Codes that prove who reads an address. Each is good once, for what it was asked for. The short ones are good only on
 * the device that asked, where a newer one replaces them: nobody else's request or guesses come between.
 */
export function createCodes({ store, mail, attempts }: Services) {
  const short = new Expiring<Map<string, { code: string; until: number }>>(GOOD_FOR_MS);
  const long = new Expiring<Pick<Account, '_id' | 'era'>>(GOOD_FOR_MS);

  const waiting = (purpose: CodePurpose, to: string) => {
    const devices = short.get(`${purpose} ${to}`) ?? new Map<string, { code: string; until: number }>();
    for (const [device, { until }] of devices) if (until <= Date.now()) devices.delete(device);
    return devices;
  };

  return {
    send: (purpose: CodePurpose, email: string, deviceId: string | null) => {
      const to = checked(email);
      const devices = waiting(purpose, to);
      const device = deviceId ?? '';
      if (devices.size >= MOST_DEVICES && !devices.has(device))
        throw new ApiError(429, 'Many codes have been sent to this address. Please try again in a quarter of an hour.');
      const code = sixDigits();
      devices.set(device, { code, until: Date.now() + GOOD_FOR_MS });
      short.put(`${purpose} ${to}`, devices);
      mail.send({ to, subject: letters[purpose], content: code });
    },

    /** Refuses a wrong code. A right one is used up by the function that this answers, together with what it is for. */
    prove: async (purpose: CodePurpose, { email, code, deviceId }: Reader) => {
      const to = emailKey(email);
      const device = deviceId ?? '';
      const isRight = () => code.trim() !== '' && waiting(purpose, to).get(device)?.code === code.trim();
      if (!(await attempts.guard(`code ${to} ${device}`, isRight))) throw wrongCode();
      return () => {
        if (!isRight()) throw wrongCode();
        waiting(purpose, to).delete(device);
      };
    },

    /**
     * The code for a new password is too long to guess, and works on any device: its link may be opened on another.
     * Without such an account nothing is sent, and nobody who asks can tell.
     */
    sendReset: (email: string, link: string) => {
      const to = checked(email);
      const account = accountByEmail(store, to);
      if (!account) return;
      const code = recoveryCode();
      long.put(code, { _id: account._id, era: account.era });
      mail.send({ to, subject: 'Reset your password', content: `${code} at ${link}` });
    },

    /** The account that gets the new password. */
    redeemReset: (email: string, typed: string): Account => {
      const code = typed.trim().toUpperCase();
      const asked = long.get(code);
      const account = store.accounts.get(asked?._id);
      if (!account || account.email !== emailKey(email) || account.era !== asked?.era) throw wrongCode();
      long.take(code);
      return account;
    },
  };
}
