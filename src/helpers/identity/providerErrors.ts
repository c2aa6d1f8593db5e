import { asApiError } from '../net/apiTypes';

/** Creates an error with the same codes as the providers' SDKs, so that callers recognise a cancelled dialog. */
export const createSignInProviderError = (code: string, message: string) => Object.assign(new Error(message), { code });

export const createProviderDialogCancelledError = () =>
  createSignInProviderError('auth/popup-closed-by-user', 'User cancelled the login process');

export function isProviderDialogCancelled(error: unknown) {
  const { code, message } = asApiError(error);
  return code === 'auth/popup-closed-by-user' || String(code) === '1001' || /cancel/i.test(`${code} ${message}`);
}

const TAKEN = [
  'auth/credential-already-in-use',
  'auth/email-already-in-use',
  'auth/account-exists-with-different-credential',
];

export const isSocialAccountAlreadyLinked = (error: unknown) => TAKEN.includes(String(asApiError(error).code));
