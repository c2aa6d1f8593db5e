/*
 * Holds the check lists for the password forms, each entry giving a field, a test that is true for
 * a bad value, and a message key.
 */
import { MIN_PASSWORD_LENGTH } from '@/constants/account';
import type { FormFieldCheck } from '@/helpers/identity/formChecks';
import { countVisibleCharacters } from '@/helpers/story/countCharacters';

export type NewPassword = { password: string; confirmation: string };

/**
 * An empty password fails both of the first two tests, so the request to enter one stands before
 * the length message. Length is counted in visible characters, not in string units.
 */
export const NEW_PASSWORD_CHECKS: readonly FormFieldCheck<NewPassword>[] = [
  ['password', form => !form.password, 'profile.enterNewPassword'],
  ['password', form => countVisibleCharacters(form.password) < MIN_PASSWORD_LENGTH, 'profile.passwordCharacterError'],
  ['confirmation', form => form.password !== form.confirmation, 'profile.passwordMismatchError'],
];

export const CHANGE_PASSWORD_CHECKS: readonly FormFieldCheck<NewPassword & { old: string }>[] = [
  ['old', form => !form.old, 'profile.enterOldPassword'],
  ...NEW_PASSWORD_CHECKS,
];

export const EMAIL_CODE_PASSWORD_CHECKS: readonly FormFieldCheck<NewPassword & { email: string; code: string }>[] = [
  ['email', form => !form.email, 'profile.enterEmail'],
  ['code', form => !form.code, 'bindAccount.enterCode'],
  ...NEW_PASSWORD_CHECKS,
];
