import { asApiError } from '../net/apiTypes';

/** Creates an error with the same codes as the providers' SDKs, so that callers recognise a cancelled dialog. */
export const createSignInProviderError = (code: string, message: string) => Object.assign(new Error(message), { code });

export const createProviderDialogCancelledError = () =>
  createSignInProviderError('auth/popup-closed-by-user', 'User cancelled the login process');

/** Whether the user cancelled the provider's dialog, which needs no error message. */
export function isProviderDialogCancelled(error: unknown) {
  const { code, message } = asApiError(error);
  return code === 'auth/popup-closed-by-user' || String(code) === '1001' || /cancel/i.test(`${code} ${message}`);
}

const TAKEN = [
  'auth/credential-already-in-use',
  'auth/email-already-in-use',
  'auth/account-exists-with-different-credential',
];

/** Whether the social account is already linked to another user. */
export const isSocialAccountAlreadyLinked = (error: unknown) => TAKEN.includes(String(asApiError(error).code));
