import { table } from './table';
/** The terms of use in force. Versions are dates, compared as text. */
export const TERMS_VERSION = '2026-07-14';

/** Ways to sign in, as the identity service names them. */
export const PROVIDER_IDS = {
  CUSTOM: 'custom',
  GOOGLE: 'google.com',
  APPLE: 'apple.com',
  FACEBOOK: 'facebook.com',
} as const;
export const PROVIDER_LABELS: Record<string, string> = table({
  [PROVIDER_IDS.CUSTOM]: 'Email/Password',
  [PROVIDER_IDS.GOOGLE]: 'Google',
  [PROVIDER_IDS.APPLE]: 'Apple',
  [PROVIDER_IDS.FACEBOOK]: 'Facebook',
});

/** The social accounts that open an account here, by the short names that editions and events use. */
export const SOCIAL_PROVIDERS = {
  google: { id: PROVIDER_IDS.GOOGLE, label: 'Google' },
  apple: { id: PROVIDER_IDS.APPLE, label: 'Apple' },
  facebook: { id: PROVIDER_IDS.FACEBOOK, label: 'Facebook' },
} as const;
export type SocialProvider = keyof typeof SOCIAL_PROVIDERS;

export const ACCOUNT_ACTIONS = { CHANGE_EMAIL: 'changeEmail' } as const;

export const MIN_PASSWORD_LENGTH = 6;
export const MAX_VERIFICATION_CODE_LENGTH = 6;
export const MAX_BIO_LENGTH = 200;
/** A social account is new when its first and last sign-in lie less than this apart. */
export const NEW_USER_THRESHOLD_SECONDS = 5;

/** Somewhere in the text stands an e-mail address. */
export const EMAIL_REGEX = /[^\s@]@[^\s@]+\.[^\s@]/;
/** The text is one e-mail address and nothing else: no name, brackets, quotes or remarks, which lead to the same mailbox. */
export const WHOLE_EMAIL_REGEX =
  /^[^\s@.,:;<>()[\]\\"]+(?:\.[^\s@.,:;<>()[\]\\"]+)*@[\p{L}\p{M}\p{N}-]+(?:\.[\p{L}\p{M}\p{N}-]+)+$/u;
export const OBJECTID_REGEX = /^[a-f\d]{24}$/i;
