import { WHOLE_EMAIL_REGEX } from '@/constants/account';
import { badRequest } from '../kit/errors';
import { Expiring } from '../kit/expiring';
import type { Mail } from '../kit/mail';
import { emailKey } from './account';
import type { Attempts } from './attempts';
import { sixDigits } from './secrets';

const GOOD_FOR_MS = 15 * 60_000;
const LONGEST_ADDRESS = 254;

const letters = {
  address: { subject: 'Your VESKARA code', content: (code: string) => code },
  newAddress: { subject: 'Confirm your new address', content: (code: string) => code },
  password: { subject: 'Reset your password', content: (code: string, link: string) => `${code} at ${link}` },
};
type CodePurpose = keyof typeof letters;

/** Codes that prove who reads an address. Each is good once, for what it was asked for; a newer one replaces it. */
export function createCodes({ mail, attempts }: { mail: Mail; attempts: Attempts }) {
  const sent = new Expiring<string>(GOOD_FOR_MS);

  return {
    /** With `known` false nothing is sent, and nobody who asks can tell. */
    send: (purpose: CodePurpose, address: string, link = '', known = true) => {
      const to = emailKey(address);
      if (to.length > LONGEST_ADDRESS || !WHOLE_EMAIL_REGEX.test(to))
        throw badRequest('Please enter a valid e-mail address.');
      if (!known) return;
      const code = sixDigits();
      sent.put(`${purpose} ${to}`, code);
      const { subject, content } = letters[purpose];
      mail.send({ to, subject, content: content(code, link) });
    },

    /** Uses up the code, or refuses the call. */
    redeem: async (purpose: CodePurpose, address: string, code: string) => {
      const key = `${purpose} ${emailKey(address)}`;
      const right = await attempts.guard(`code ${emailKey(address)}`, () => {
        if (!code || sent.get(key) !== code.trim()) return false;
        return sent.take(key) !== undefined;
      });
      if (!right) throw badRequest('This code is wrong or has run out. Please ask for a new one.');
    },
  };
}
