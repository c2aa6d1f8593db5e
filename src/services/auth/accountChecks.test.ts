import { findProblems } from '@/helpers/identity/formChecks';
import { BIND_ACCOUNT_CHECKS, EMAIL_CODE_CHECKS, REGISTER_CHECKS, RESET_PASSWORD_CHECKS } from './accountChecks';

const good = {
  email: 'ada@example.com',
  codeSentTo: 'ada@example.com',
  code: '123456',
  username: 'ada',
  password: 'secret12',
  confirmation: 'secret12',
};
const same = (password: string) => ({ password, confirmation: password });

describe('what may be wrong with a form', () => {
  it.each([
    ['nothing', REGISTER_CHECKS, {}, null],
    ['a code for another address', REGISTER_CHECKS, { codeSentTo: 'bo@example.com' }, 'code'],
    ['six characters', REGISTER_CHECKS, same('secret'), null],
    ['five characters, two of them pictures', BIND_ACCOUNT_CHECKS, same('abc👩‍🚀👍🏽'), 'password'],
    ['another case', REGISTER_CHECKS, { confirmation: 'Secret12' }, 'confirmation'],
    ['seven characters for a reset', RESET_PASSWORD_CHECKS, same('secret1'), 'password'],
    ['the first of two', BIND_ACCOUNT_CHECKS, { email: 'ada', code: '' }, 'email'],
    ['a blank before the address', EMAIL_CODE_CHECKS, { email: ' ada@example.com' }, 'email'],
  ] as const)('%s', (_, checks, changes, field) => {
    expect(findProblems({ ...good, ...changes }, checks as typeof REGISTER_CHECKS)[0]?.[0] ?? null).toBe(field);
  });
});
