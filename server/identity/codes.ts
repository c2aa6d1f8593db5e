import { WHOLE_EMAIL_REGEX } from '@/constants/account';
import type { Store } from '../collections';
import { createAllowance } from '../kit/allowance';
import { asker } from '../kit/asker';
import { ApiError, badRequest } from '../kit/errors';
import { Expiring } from '../kit/expiring';
import type { Mail } from '../kit/mail';
import { type Account, accountByEmail, emailKey } from './account';
import type { Attempts } from './attempts';
import { recoveryCode, sixDigits } from './secrets';

const GOOD_FOR_MS = 15 * 60_000;
const LONGEST_ADDRESS = 254;
/** So many letters go to one address at once, then one a minute, whoever asks for them. */
const MOST_LETTERS = 10;
/** Where they have to do for everybody, only the newest count, and each source has so many guesses: devices can be invented. */
const NEWEST = 3;
const MOST_GUESSES = 200;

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
 * the device that asked, where a newer one replaces them: nobody else's request or guesses come between. Where somebody
 * asks for letters without end, those that were sent have to do: then they are good on any device.
 */
export function createCodes({ store, mail, attempts }: Services) {
  const short = new Expiring<Map<string, { code: string; until: number }>>(GOOD_FOR_MS);
  const flooded = new Expiring<true>(GOOD_FOR_MS);
  const long = new Expiring<Pick<Account, '_id' | 'era'>>(GOOD_FOR_MS);
  const mayWrite = createAllowance(MOST_LETTERS, MOST_LETTERS * 60_000);
  const mayGuess = createAllowance(MOST_GUESSES, GOOD_FOR_MS);

  /** The codes that are good now, by the device that asked. */
  const waiting = (place: string) => {
    const codes = short.get(place) ?? new Map<string, { code: string; until: number }>();
    for (const [device, { until }] of codes) if (until <= Date.now()) codes.delete(device);
    return codes;
  };

  return {
    send: (purpose: CodePurpose, email: string, deviceId: string | null) => {
      const to = checked(email);
      const place = `${purpose} ${to}`;
      const codes = waiting(place);
      if (!mayWrite(place) && codes.size) return flooded.put(place, true);
      const code = sixDigits();
      codes.delete(deviceId ?? '');
      codes.set(deviceId ?? '', { code, until: Date.now() + GOOD_FOR_MS });
      short.put(place, codes);
      mail.send({ to, subject: letters[purpose], content: code });
    },

    /** Refuses a wrong code. A right one is used up by the function that this answers, together with what it is for. */
    prove: async (purpose: CodePurpose, { email, code, deviceId }: Reader) => {
      const place = `${purpose} ${emailKey(email)}`;
      const device = deviceId ?? '';
      const typed = code.trim();
      /** The device that asked for the letter in which this code stood. */
      const askerOf = () => {
        const codes = waiting(place);
        if (codes.get(device)?.code === typed) return device;
        return flooded.get(place) && [...codes].slice(-NEWEST).find(([, { code }]) => code === typed)?.[0];
      };
      const isRight = () => {
        const isOwn = waiting(place).get(device)?.code === typed;
        if (!isOwn && flooded.get(place) && !mayGuess(`${place} ${asker()}`))
          throw new ApiError(429, 'Too many wrong codes. Please try again in a few minutes.');
        return askerOf() !== undefined;
      };
      if (!(await attempts.guard(`code ${place} ${device}`, isRight))) throw wrongCode();
      return () => {
        const asked = askerOf();
        if (asked === undefined) throw wrongCode();
        waiting(place).delete(asked);
      };
    },

    /**
     * The code for a new password is too long to guess, and works on any device: its link may be opened on another.
     * Without such an account nothing is sent, and nobody who asks can tell.
     */
    sendReset: (email: string, link: string) => {
      const to = checked(email);
      const account = accountByEmail(store, to);
      if (!account || !mayWrite(`reset ${to}`)) return;
      const code = recoveryCode();
      long.put(code, { _id: account._id, era: account.era });
      mail.send({ to, subject: 'Reset your password', content: `${code} at ${link}` });
    },

    /** Refuses a wrong code; the function answers the account that gets the new password, once. */
    proveReset: (email: string, typed: string) => {
      const code = typed.trim().toUpperCase();
      const find = (): Account => {
        const asked = long.get(code);
        const account = store.accounts.get(asked?._id);
        if (!account || account.email !== emailKey(email) || account.era !== asked?.era) throw wrongCode();
        return account;
      };
      find();
      return () => {
        const account = find();
        long.take(code);
        return account;
      };
    },
  };
}
