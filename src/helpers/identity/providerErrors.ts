import { asApiError } from '../net/apiTypes';

/** Failures of a provider's dialog carry the code or the words by which every caller knows a dismissal. */
export const providerError = (code: string, message: string) => Object.assign(new Error(message), { code });

export const dismissed = () => providerError('auth/popup-closed-by-user', 'User cancelled the login process');

/** Whether somebody changed their mind in a provider's dialog: that is no failure and needs no message. */
export function isProviderCancelled(error: unknown) {
  const { code, message } = asApiError(error);
  return code === 'auth/popup-closed-by-user' || String(code) === '1001' || /cancel/i.test(`${code} ${message}`);
}

const TAKEN = [
  'auth/credential-already-in-use',
  'auth/email-already-in-use',
  'auth/account-exists-with-different-credential',
];

/** Whether a social account cannot be linked because it opens another account already. */
export const isProviderTaken = (error: unknown) => TAKEN.includes(String(asApiError(error).code));
