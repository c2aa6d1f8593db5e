/*
 * Lists what can be wrong in each account form, as a field name, a predicate that is true when the
 * value is wrong, and the translation key of the message. Order matters, because the first failing
 * entry decides which field is reported first. The small predicates below are shared between
 * forms, and the registration list is put together from shorter lists.
 */
import { EMAIL_ADDRESS_REGEX, EMAIL_REGEX, MIN_PASSWORD_LENGTH } from '@/constants/account';
import type { FormFieldCheck } from '@/helpers/identity/formChecks';
import { countVisibleCharacters } from '@/helpers/story/countCharacters';

interface NewPassword {
  password: string;
  confirmation: string;
}
interface NewAddress {
  email: string;
  code: string;
}
interface LoginFields {
  email: string;
  password: string;
}
type RegisterFields = NewPassword & NewAddress & { username: string; codeSentTo: string | null };
type ProvenFields = NewPassword & NewAddress;

const isNoEmail = ({ email }: { email: string }) => !EMAIL_REGEX.test(email);
const isShorterThan = (length: number) => (form: NewPassword) => countVisibleCharacters(form.password) < length;
const isUnconfirmed = ({ password, confirmation }: NewPassword) => password !== confirmation;

/**
 * Applies to resets and to linking a password; the other forms that set a password use
 * MIN_PASSWORD_LENGTH. 'secret1' with seven characters fails here, 'secret12' passes.
 */
const LONG_PASSWORD = 8;

/**
 * Tests only that both fields are filled in; format and length are not checked at login.
 */
export const LOGIN_FORM_CHECKS: readonly FormFieldCheck<LoginFields>[] = [
  ['email', form => !form.email, 'authModal.snackbar.missingUserEmail'],
  ['password', form => !form.password, 'authModal.snackbar.missingPassword'],
];

/** Codes are only sent to complete addresses without spaces around them. */
export const EMAIL_CODE_FORM_CHECKS: readonly FormFieldCheck<{ email: string }>[] = [
  ['email', form => !form.email, 'bindAccount.enterEmail'],
  ['email', form => !EMAIL_ADDRESS_REGEX.test(form.email), 'bindAccount.invalidEmail'],
];

export const EMAIL_FORM_CHECKS: readonly FormFieldCheck<{ email: string }>[] = [
  ['email', isNoEmail, 'authModal.snackbar.invalidEmail'],
];

/**
 * Has no entry for a missing password: an empty one has zero characters and is reported as too
 * short.
 */
export const SIGN_UP_FIELD_CHECKS: readonly FormFieldCheck<NewPassword & { email: string }>[] = [
  ...EMAIL_FORM_CHECKS,
  ['password', isShorterThan(MIN_PASSWORD_LENGTH), 'authModal.snackbar.passwordTooShort'],
  ['confirmation', isUnconfirmed, 'authModal.snackbar.passwordsNoMatch'],
];

export const REGISTER_FORM_CHECKS: readonly FormFieldCheck<RegisterFields>[] = [
  ...EMAIL_FORM_CHECKS,
  ['code', form => form.codeSentTo !== form.email, 'authModal.snackbar.sendCodeFirst'],
  ['code', form => !form.code, 'authModal.snackbar.missingCode'],
  ['username', form => !form.username, 'authModal.snackbar.missingUsername'],
  ...SIGN_UP_FIELD_CHECKS.slice(EMAIL_FORM_CHECKS.length),
];

/**
 * An empty password fails both password predicates, so the entry with the more specific message
 * comes first.
 */
export const BIND_ACCOUNT_FORM_CHECKS: readonly FormFieldCheck<ProvenFields>[] = [
  ['email', form => !form.email, 'bindAccount.enterEmail'],
  ['email', isNoEmail, 'bindAccount.invalidEmail'],
  ['code', form => !form.code, 'bindAccount.enterCode'],
  ['password', form => !form.password, 'bindAccount.enterPassword'],
  ['password', isShorterThan(MIN_PASSWORD_LENGTH), 'bindAccount.passwordTooShort'],
  ['confirmation', isUnconfirmed, 'bindAccount.passwordMismatch'],
];

export const RESET_PASSWORD_FORM_CHECKS: readonly FormFieldCheck<ProvenFields>[] = [
  ['email', form => !form.email, 'resetPassword.validation.requiredEmail'],
  ['email', isNoEmail, 'resetPassword.validation.invalidEmail'],
  ['code', form => !form.code, 'resetPassword.validation.requiredCode'],
  ['password', form => !form.password, 'resetPassword.validation.requiredPassword'],
  ['password', isShorterThan(LONG_PASSWORD), 'resetPassword.validation.passwordTooShort'],
  ['confirmation', isUnconfirmed, 'resetPassword.validation.passwordsNoMatch'],
];

export const LINK_PASSWORD_FORM_CHECKS: readonly FormFieldCheck<NewPassword>[] = [
  ['password', form => !form.password, 'account.pleaseEnterPassword'],
  ['password', isShorterThan(LONG_PASSWORD), 'account.passwordMinLength'],
  ['confirmation', isUnconfirmed, 'account.passwordsDoNotMatch'],
];
