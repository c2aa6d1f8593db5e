/*
 * Runs the check lists of several account forms through findFormErrors and compares the field of
 * the first error. The cases start from one valid form and change a few fields at most, so the
 * result comes from those changes.
 */
import { findFormErrors } from '@/helpers/identity/formChecks';
import {
  BIND_ACCOUNT_FORM_CHECKS,
  EMAIL_CODE_FORM_CHECKS,
  REGISTER_FORM_CHECKS,
  RESET_PASSWORD_FORM_CHECKS,
} from './accountChecks';

/**
 * Passes all the lists tested here. 'secret12' has exactly the eight characters that a password
 * reset needs.
 */
const good = {
  email: 'ada@example.com',
  codeSentTo: 'ada@example.com',
  code: '123456',
  username: 'ada',
  password: 'secret12',
  confirmation: 'secret12',
};
/**
 * Changes both password fields together, so that a mismatch can't be the error that is found.
 */
const same = (password: string) => ({ password, confirmation: password });

describe('account form validation', () => {
  // The emoji password has five visible characters but a string length of 12, so a check on
  // `length` would wrongly accept it.
  it.each([
    ['all fields are valid', REGISTER_FORM_CHECKS, {}, null],
    ['the code was sent to another address', REGISTER_FORM_CHECKS, { codeSentTo: 'bo@example.com' }, 'code'],
    ['a password of six characters is long enough to register', REGISTER_FORM_CHECKS, same('secret'), null],
    ['a password of five characters, two of them emoji', BIND_ACCOUNT_FORM_CHECKS, same('abc👩‍🚀👍🏽'), 'password'],
    [
      'the repeated password differs in upper and lower case',
      REGISTER_FORM_CHECKS,
      { confirmation: 'Secret12' },
      'confirmation',
    ],
    [
      'a password of seven characters is too short for a reset',
      RESET_PASSWORD_FORM_CHECKS,
      same('secret1'),
      'password',
    ],
    ['both the email address and the code are invalid', BIND_ACCOUNT_FORM_CHECKS, { email: 'ada', code: '' }, 'email'],
    ['a space before the email address', EMAIL_CODE_FORM_CHECKS, { email: ' ada@example.com' }, 'email'],
  ] as const)('returns the first invalid field, if any: %s', (_, checks, changes, field) => {
    expect(findFormErrors({ ...good, ...changes }, checks as typeof REGISTER_FORM_CHECKS)[0]?.[0] ?? null).toBe(field);
  });
});
