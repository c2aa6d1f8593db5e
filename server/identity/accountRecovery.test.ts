/*
 * Runs account recovery through the test server's calls and its mailbox. The helpers change an
 * account as a signed-in user would, by linking a provider, turning on an authenticator or moving
 * the address; the tests then reset the password with a mailed code. They check what a recovery
 * removes, what an ordinary reset keeps, and that a reset holds while password changes go on.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import { openTestServer } from '../testing';
import { computeTotpCode, getTotpTimeStep } from './totp';

const server = openTestServer();
const post = (path: string, body: object, token?: string) => server.call(path, { body, token });
/**
 * The newest letter comes first, which is why the tests take entry 0.
 */
const mailed = async (to: string): Promise<{ subject: string; content: string }[]> =>
  (await server.call(`/control/mail?to=${encodeURIComponent(to)}`)).body;
const login = async (usernameOrEmail: string, password: string) =>
  (await post('auth/login', { usernameOrEmail, password })).body.data;

/**
 * The token that signInWithIdp returns, not the one passed in, goes with the PUT that saves the
 * provider.
 */
const link = async (name: string, token: string, currentPassword: string) => {
  const body = { postBody: await server.credential(name), idToken: token };
  const { idToken } = (await post('/identitytoolkit.googleapis.com/v1/accounts:signInWithIdp', body)).body;
  return server.call('auth/providers', { method: 'PUT', token: idToken, body: { currentPassword } });
};
const askForCodes = async (token: string, currentPassword: string) => {
  const { secret } = (await post('auth/mfa/totp/setup', { currentPassword }, token)).body.data;
  return post('auth/mfa/totp/activate', { code: computeTotpCode(secret, getTotpTimeStep()), currentPassword }, token);
};
const move = async (newEmail: string, token: string, currentPassword: string) => {
  await post('auth/sendEmailChangeVerification', { email: newEmail }, token);
  const code = (await mailed(newEmail))[0]!.content;
  const body = { newEmail, code, currentPassword };
  return server.call('auth/email', { method: 'PUT', token, body });
};

it('lets the original e-mail owner recover an account, and removes sign-in methods added by others', async () => {
  const { token, email, password } = await server.member('ada');
  expect((await move('thief@example.com', token, password)).status).toBe(200);
  expect((await link('thief@example.org', token, password)).status).toBe(200);
  expect((await askForCodes(token, password)).status).toBe(200);
  expect((await login('ada', password)).mfaRequired).toBe(true);

  const [letter] = await mailed(email);
  const [code] = letter!.content.split(' ');
  const reset = (typed: string, to = email) =>
    post('auth/resetPassword', { email: to, code: typed, password: 'a new one' });
  expect((await reset('ABCD-EFGH-JKLM')).status).toBe(400);
  // The right code fails with the account's present address, because recovery compares it with the
  // address from before the change.
  expect((await reset(code!, 'thief@example.com')).status).toBe(400);
  // Neither refusal above used up the code; this success does, so the same code fails next.
  expect((await reset(code!)).status).toBe(200);
  expect((await reset(code!)).status).toBe(400);
  // A token instead of mfaRequired shows that the added authenticator is gone.
  const { token: custom } = await login(email, 'a new one');
  expect(custom).toEqual(expect.any(String));
  const postBody = await server.credential('thief@example.org');
  const thief = await post('/identitytoolkit.googleapis.com/v1/accounts:signInWithIdp', { postBody });
  expect(thief.body.isNewUser).toBe(true);
  expect((await server.call('auth/profile', { token })).status).toBe(401);
});

it('keeps sign-in methods that are older than the mailed code, and lists them after a password reset', async () => {
  const { token, email, password } = await server.member('bo');
  await link('bo@home.example', token, password);
  // Recovery codes last 14 days, so 15 days on the mailed one has expired by a day.
  const later = Date.now() + 15 * 24 * 3600_000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(later);
  const [first] = await mailed(email);
  const reset = (code: string) => post('auth/resetPassword', { email, code, password: 'a new one' });
  expect((await reset(first!.content.split(' ')[0]!)).status).toBe(400);
  await post('auth/forgotPassword', { email });
  // No list of earlier sign-in methods belongs to this code, so the linked provider survives the
  // reset.
  expect((await reset((await mailed(email))[0]!.content.split(' ')[0]!)).status).toBe(200);
  clock.mockRestore();
  expect((await mailed(email))[0]!.content).toContain('google.com (bo@home.example)');
  const postBody = await server.credential('bo@home.example');
  const again = await post('/identitytoolkit.googleapis.com/v1/accounts:signInWithIdp', { postBody });
  expect(again.body.isNewUser).toBeUndefined();
});

it('lets the owner recover an account while an attacker keeps changing its password', async () => {
  const { token, email, password } = await server.member('cy');
  let isOver = false;
  const change = (currentPassword: string, newPassword: string) =>
    server.call('auth/password', { method: 'PUT', token, body: { currentPassword, newPassword } });
  const thief = Array.from({ length: 4 }, async () => {
    while (!isOver) {
      await change(password, password);
    }
  });
  while (!(await mailed(email))[0]?.subject.includes('changed')) await sleep(20);
  const [code = ''] = (await mailed(email))[0]!.content.split(' ');
  expect((await post('auth/resetPassword', { email, code, password: 'a new one' })).status).toBe(200);
  // The loops go on with the old token and password for another second; if they could undo the
  // reset, the login below would fail.
  await sleep(1000);
  isOver = true;
  await Promise.all(thief);
  expect((await login(email, 'a new one')).token).toEqual(expect.any(String));
  // Warnings stop at ten a day for an account, so the limit of 15 leaves room for a few other
  // letters.
  expect((await mailed(email)).length).toBeLessThan(15);
});
