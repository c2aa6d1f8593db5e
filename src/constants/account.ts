import { table } from './table';
/** Current version of the terms of use. Versions are dates and compared as text. */
export const TERMS_VERSION = '2026-07-14';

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
/** A social account counts as new if its first and last sign-in are less than this apart. */
export const NEW_USER_THRESHOLD_SECONDS = 5;

/** Matches text that contains an e-mail address. */
export const EMAIL_REGEX = /[^\s@]@[^\s@]+\.[^\s@]/;
/**
 * Matches a single e-mail address without a name, brackets, quotes or comments, because these variants could register
 * one mailbox several times.
 */
export const EMAIL_ADDRESS_REGEX =
  /^[^\s@.,:;<>()[\]\\"]+(?:\.[^\s@.,:;<>()[\]\\"]+)*@[\p{L}\p{M}\p{N}-]+(?:\.[\p{L}\p{M}\p{N}-]+)+$/u;
export const OBJECTID_REGEX = /^[a-f\d]{24}$/i;
