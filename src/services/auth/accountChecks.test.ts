import { findFormErrors } from '@/helpers/identity/formChecks';
import {
  BIND_ACCOUNT_FORM_CHECKS,
  EMAIL_CODE_FORM_CHECKS,
  REGISTER_FORM_CHECKS,
  RESET_PASSWORD_FORM_CHECKS,
} from './accountChecks';

const good = {
  email: 'ada@example.com',
  codeSentTo: 'ada@example.com',
  code: '123456',
  username: 'ada',
  password: 'secret12',
  confirmation: 'secret12',
};
const same = (password: string) => ({ password, confirmation: password });

describe('account form validation', () => {
  it.each([
    ['nothing', REGISTER_FORM_CHECKS, {}, null],
    ['a code for another address', REGISTER_FORM_CHECKS, { codeSentTo: 'bo@example.com' }, 'code'],
    ['six characters', REGISTER_FORM_CHECKS, same('secret'), null],
    ['five characters, two of them pictures', BIND_ACCOUNT_FORM_CHECKS, same('abc👩‍🚀👍🏽'), 'password'],
    ['another case', REGISTER_FORM_CHECKS, { confirmation: 'Secret12' }, 'confirmation'],
    ['seven characters for a reset', RESET_PASSWORD_FORM_CHECKS, same('secret1'), 'password'],
    ['the first of two', BIND_ACCOUNT_FORM_CHECKS, { email: 'ada', code: '' }, 'email'],
    ['a blank before the address', EMAIL_CODE_FORM_CHECKS, { email: ' ada@example.com' }, 'email'],
  ] as const)('returns the first invalid field, if any: %s', (_, checks, changes, field) => {
    expect(findFormErrors({ ...good, ...changes }, checks as typeof REGISTER_FORM_CHECKS)[0]?.[0] ?? null).toBe(field);
  });
});
