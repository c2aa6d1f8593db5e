import { type ApiError, asApiError } from '../net/apiTypes';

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

/** The identity service names its failures by codes alone; these are the ones that people meet. */
const WORDS: Record<string, string> = {
  'auth/popup-blocked': 'Your browser blocked the window. Allow it for this site and try again.',
  'auth/network-request-failed': 'There is no connection. Please try again.',
  'auth/account-exists-with-different-credential':
    'An account with this address exists. Sign in the way you did before.',
  'auth/credential-already-in-use': 'It opens another account already.',
  'auth/email-already-in-use': 'Its address belongs to another account already.',
  'auth/user-disabled': 'This account is closed.',
  'auth/too-many-requests': 'That was too often. Please wait a while.',
};

/** The failure with words that somebody can do something with. */
export function explainProviderError(error: unknown): ApiError {
  const { code, message, customData } = asApiError(error);
  return { code, customData, message: WORDS[String(code)] ?? message };
}
