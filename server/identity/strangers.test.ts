/*
 * Tests that strangers can neither guess their way into an account nor lock its owner out, and
 * that cleaning up guests spares the active ones. The first groups build the guess limiter and the
 * code service directly and turn their outcomes into short words. The last group sends requests to
 * a test server and tells devices apart by a header. Limits build up from call to call, so the
 * order of attempts within a test matters.
 */
import { createMailService } from '../../kit/mail';
import { runAsClient } from '../../kit/requestContext';
import { createSecretEncryption } from '../../kit/secretEncryption';
import { openStore } from '../collections';
import { openTestServer } from '../testing';
import { addUser } from '../users/newUser';
import { createEmailCodeService } from './codes';
import { createSignInGuessLimiter } from './guesses';
import { deleteInactiveGuests, saveGuestActivity } from './inactiveGuests';
import { hashRandomSecret } from './secrets';
import type { Account } from './types';

const _HOUR_MS = 3600_000;

describe('sign-in guess limiter', () => {
  // Known devices are listed by the hash of their id, so 'laptop' is known to this account and
  // every other id here is not.
  const ada = { _id: 'ada', devices: [hashRandomSecret('laptop')] } as Account;
  // Each call creates a limiter with its own clock, so cases don't share counts. The check itself
  // can't fail, so a rejected promise means that the limiter refused the attempt.
  function guessing(what: Parameters<ReturnType<typeof createSignInGuessLimiter>>[0] = 'password') {
    const clock = { now: 0 };
    const guess = createSignInGuessLimiter(() => clock.now);
    const sign = (deviceId: string, isRight = false, account = ada) =>
      guess(what, { account, named: '', deviceId }, () => isRight).then(
        right => (right ? 'in' : 'wrong'),
        () => 'refused',
      );
    return { clock, sign };
  }

  it.each([
    ['a password', 'password', 24 * 30],
    ['a second factor', 'second factor', 20],
    ['a code sent by e-mail', 'code', 60],
  ] as const)(
    'limits daily guesses of %s, even from invented devices, without locking out the owner',
    async (_name, what, max) => {
      // The first round repeats one device id, and the second invents a new one for each guess.
      for (const deviceOf of [() => 'bot', (n: number) => `bot ${n}`]) {
        const { clock, sign } = guessing(what);
        let wrong = 0;
        // Five attempts a minute for 1440 minutes make 7200 in a simulated day. For passwords, at
        // most 2 * 720 = 1440 of them may get an answer.
        for (let n = 0; n < 24 * 60; n++) {
          clock.now = n * 60_000;
          for (let times = 0; times < 5; times++) if ((await sign(deviceOf(5 * n + times))) === 'wrong') wrong += 1;
        }
        // More than `max` guesses are possible, because the limit refills during the test.
        expect(wrong).toBeLessThanOrEqual(2 * max);
        expect(await sign('laptop', true)).toBe('in');
        // The same account with another `era` isn't held back by the used-up limit, even on an
        // unknown device.
        expect(await sign('new phone', true, { ...ada, era: 1 })).toBe('in');
      }
    },
  );

  it('blocks a device after five wrong guesses, twice as long each time, but no other devices', async () => {
    const { clock, sign } = guessing();
    const answers = [];
    for (let n = 0; n < 6; n++) answers.push(await sign('bot'));
    expect(answers).toEqual([...Array(5).fill('wrong'), 'refused']);
    // The block holds for one device and one account together: another device gets into the same
    // account, and the same device into another account.
    expect([await sign('new phone', true), await sign('bot', true, { _id: 'bo' } as Account)]).toEqual(['in', 'in']);
    // After 16 seconds the first block is over, but a single wrong guess now starts the next one.
    clock.now += 16_000;
    expect([await sign('bot'), await sign('bot')]).toEqual(['wrong', 'refused']);
    // The second block began at 16 seconds and still holds at 32, because it is longer than the
    // first. It is over at 48, so the refused attempt in between hasn't prolonged it.
    clock.now += 16_000;
    expect(await sign('bot')).toBe('refused');
    clock.now += 16_000;
    expect([await sign('bot', true), await sign('bot')]).toEqual(['in', 'wrong']);
  });

  it('identifies clients without a device id by their network address', async () => {
    const { sign } = guessing();
    // Five of these are answered and the sixth is refused, so the address is already blocked when
    // the right answer follows.
    for (let n = 0; n < 6; n++) await runAsClient('far away', () => sign(''));
    expect([
      await runAsClient('far away', () => sign('', true)),
      await runAsClient('here', () => sign('', true)),
    ]).toEqual(['refused', 'in']);
  });
});

describe('e-mail code service', () => {
  // Restores the clock even when a test fails halfway, so that later tests don't run on a fake
  // one.
  afterEach(() => void jest.useRealTimers());
  // Without an argument, each call starts with a new store; a test that needs accounts passes its
  // own.
  const open = (store = openStore(null)) => {
    const mail = createMailService(() => {});
    return {
      mail,
      codes: createEmailCodeService({
        store,
        mail,
        safe: createSecretEncryption(new Uint8Array(32)),
        guess: createSignInGuessLimiter(),
      }),
    };
  };
  const email = 'ada@example.com';
  // The refusal handler covers only the proof. An error thrown by `use` isn't turned into
  // 'refused' but fails the test.
  const prove = ({ codes }: ReturnType<typeof open>, deviceId: string, code: string) =>
    codes.prove('address', { email, deviceId, code }).then(
      use => {
        use();
        return 'proven';
      },
      () => 'refused',
    );

  it('accepts a code only once and only on the device that requested it', async () => {
    const here = open();
    here.codes.send('address', email, 'phone');
    const { content } = here.mail.sentTo(email)[0]!;
    const all = [];
    // The attempts run one after another: the one by 'bot' must not spend the code, and the first
    // by 'phone' must.
    for (const deviceId of ['bot', 'phone', 'phone']) all.push(await prove(here, deviceId, content));
    expect(all).toEqual(['refused', 'proven', 'refused']);
    here.codes.send('address', email, 'phone');
    // The newest mail comes first, so index 0 is now the second code.
    expect(await prove(here, 'phone', here.mail.sentTo(email)[0]!.content)).toBe('proven');
  });

  it('sends codes requested by known devices even after unknown devices have reached the limit', () => {
    const store = openStore(null);
    store.accounts.add({ email, devices: [hashRandomSecret('her phone')] } as Account);
    const { codes, mail } = open(store);
    // Returns a function, because `expect` can catch an error only if it makes the call itself.
    const ask = (deviceId: string) => () => codes.send('address', email, deviceId);
    for (let n = 0; n < 30; n++) ask(`bot ${n}`)();
    expect(ask('another bot')).toThrow('Too many codes');
    ask('her phone')();
    // Unlike `send`, `sendReset` must not throw for any of these requests, or the test would end
    // here.
    for (let n = 0; n < 40; n++) codes.sendReset(email, 'a page', `bot ${n}`);
    codes.sendReset(email, 'a page', 'her phone');
    expect(mail.sentTo(email)[0]!.subject).toBe('Reset your password');
    // A tag after a plus sign doesn't open a new allowance: this address shares the one that the
    // bots used up.
    expect(() => codes.send('address', 'ada+games@example.com', 'bot')).toThrow('Too many codes');
  });

  it('accepts a code on its device for half an hour, even if the server has restarted', async () => {
    jest.useFakeTimers({ now: 0 });
    const before = open();
    before.codes.send('address', email, 'phone');
    const [{ content } = { content: '' }] = before.mail.sentTo(email);
    // Each `open()` is a service with a new store that never sent this code, as after a restart.
    expect([await prove(open(), 'bot', content), await prove(open(), 'phone', content)]).toEqual(['refused', 'proven']);
    // The code hasn't been used on this service, so only its age of 31 minutes can explain the
    // refusal.
    const later = open();
    jest.setSystemTime(31 * 60_000);
    expect(await prove(later, 'phone', content)).toBe('refused');
  });

  // Brackets, comments, quotes and lists are refused even where mail syntax allows them.
  // Full-width letters, a trailing space and non-Latin addresses are accepted.
  it.each([
    ['<ada@example.com>', false],
    ['(1)ada@example.com', false],
    ['"ada"@example.com', false],
    ['ada@example.com.', false],
    ['x,ada@example.com', false],
    ['a..da@example.com', false],
    ['ada@example', false],
    ['ＡＤＡ@ｅxample.com ', true],
    ["o'neill+post@sub.example.com", true],
    ['анна@пример.рф', true],
  ])('accepts %s as an e-mail address: %s', (address, isGood) => {
    // A new service for each address keeps the limits of earlier cases out. A device id of null is
    // allowed when sending.
    const send = () => open().codes.send('address', address, null);
    if (isGood) expect(send).not.toThrow();
    else expect(send).toThrow('valid email address');
  });
});

it('deletes inactive guests with their data, but none who have returned or done something', async () => {
  const store = openStore(null);
  // Starts the clock 70 days in the past, so that the guests below are old by the time the real
  // clock returns.
  const clock = jest.useFakeTimers({ now: Date.now() - 70 * 24 * 3600_000, doNotFake: ['setImmediate', 'nextTick'] });
  const [once, back, reader] = ['once', 'back', 'reader'].map(() => {
    const account = store.accounts.add({ providers: [], lastSignInAt: '' });
    const { _id } = addUser(store, account);
    store.documents.add({ uid: account._id, data: {} });
    const signIn = store.signIns.add({
      uid: account._id,
      signedInAt: '',
      method: 'anonymous',
      secondFactorProven: true,
    });
    return { _id, account, signIn };
  });
  // This guest never returns either, but following somebody counts as having done something.
  store.follows.add({ _userId: reader!._id, _targetUserId: 'somebody' });
  // `Date.now()` is the fake clock here, so this is 50 days before the real present. The guest who
  // returns is thus inactive for 50 days, and the one to be deleted for 70.
  clock.setSystemTime(Date.now() + 20 * 24 * 3600_000);
  saveGuestActivity(store, back!.account, back!.signIn);
  jest.useRealTimers();
  await deleteInactiveGuests(store);
  const left = [once, back, reader].map(one =>
    Boolean(store.accounts.get(one!.account._id) && store.users.get(one!._id)),
  );
  // Two of three documents remain, so the deleted guest's document went with the account.
  expect([left, store.documents.size]).toEqual([[false, true, true], 2]);
});

describe('protection of accounts against guessing', () => {
  // All tests of this group share one server and its limits, which is why each uses a member or
  // address of its own.
  const server = openTestServer();
  const post = (path: string, body: object) => server.call(path, { body });
  const mailed = async (to: string) => (await server.call(`/control/mail?to=${to}`)).body[0].content as string;
  const on = (deviceId: string) => ({ 'X-Device-Id': deviceId });

  it('keeps a device’s code valid while another device requests codes and guesses', async () => {
    const email = 'ivy@example.com';
    const ask = (deviceId: string) =>
      server.call('auth/sendEmailVerification', { body: { email }, headers: on(deviceId) });
    const register = (code: string, deviceId: string) =>
      server.call('auth/register', {
        body: { username: 'ivy', email, password: 'secret', code },
        headers: on(deviceId),
      });
    await ask('own');
    const code = await mailed(email);
    await ask('strange');
    // The last of the six guesses is the right code, and it must fail as well, because it belongs
    // to the other device.
    for (const guess of ['1', '2', '3', '4', '5', code])
      expect((await register(guess, 'strange')).status).not.toBe(200);
    // Also shows that the failed attempts took neither the name nor the address.
    expect((await register(code, 'own')).status).toBe(200);
  });

  it('blocks unknown devices after wrong password guesses, but not the owner’s known device', async () => {
    const { token, password } = await server.member('liv');
    const login = { body: { usernameOrEmail: 'liv', password }, headers: on('own') };
    // This sign-in makes 'own' a known device, which the last expectation relies on.
    expect((await server.call('auth/login', login)).status).toBe(200);
    const change = (currentPassword: string, deviceId: string) =>
      server.call('auth/password', {
        method: 'PUT',
        token,
        body: { currentPassword, newPassword: 'another one' },
        headers: on(deviceId),
      });
    for (let n = 0; n < 31; n++) {
      // Ten minutes later the sign-in no longer counts as recent, so auth/token doesn't remember
      // the strange device. The clock is restored before the guess, so the limit gets no time to
      // refill.
      const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 10 * 60_000);
      await server.call('auth/token', { token, body: { deviceId: `strange ${n}` } });
      clock.mockRestore();
      await change(`guess ${n}`, `strange ${n}`);
    }
    expect((await change(password, 'new')).status).toBe(429);
    expect((await change(password, 'own')).status).toBe(200);
  });

  it('lets users sign in while another client guesses passwords', async () => {
    const { password } = await server.member('ola');
    const login = (usernameOrEmail: string, deviceId: string) =>
      server.call('auth/login', { body: { usernameOrEmail, password }, headers: on(deviceId) });
    const answers: number[] = [];
    // All 60 requests start at once and are deliberately not awaited, so they compete with the
    // owner's login.
    const guesses = Array.from({ length: 60 }, (_, n) =>
      login(`nobody ${n}`, 'bot').then(({ status }) => answers.push(status)),
    );
    // Makes sure that the server is already busy with the guesses.
    await guesses[0];
    expect((await login('ola', 'phone')).status).toBe(200);
    // If the login had waited in line behind the guesses, nearly all of them would have been
    // answered by now.
    expect(answers.filter(status => status === 400).length).toBeLessThan(20);
    // Lets the remaining requests finish, so that they don't run into the next test.
    await Promise.all(guesses);
  });

  it('lets the owner sign in after a password reset, even on a device blocked for wrong guesses', async () => {
    const { email } = await server.member('jo');
    // Set only by the reset below, so until then each login with it is a wrong guess.
    const password = 'new password';
    const login = () =>
      server.call('auth/login', { body: { usernameOrEmail: 'jo', password }, headers: on('new phone') });
    for (let guess = 0; guess < 6; guess++) await login();
    expect((await login()).status).toBe(429);
    await post('auth/forgotPassword', { email });
    const [, code, page] = /^(\S+) at (\S+)$/.exec(await mailed(email))!;
    expect(page).toBe(`http://localhost:${new URL(server.url).port}/resetPassword?email=jo%40example.com`);
    // Twelve digits could be guessed with thousands of attempts per second, so the code also has letters.
    expect(code).toMatch(/^(?=.*[A-Z])(?:[A-Z\d]{4}-){2}[A-Z\d]{4}$/);
    await post('auth/forgotPassword', { email });
    // The code from the first mail must survive both the second request and these nine wrong
    // codes.
    for (let guess = 0; guess < 9; guess++) await post('auth/resetPassword', { email, code: `${guess}`, password });
    // The code is mailed in capitals but may be typed in lower case.
    const body = { email, code: code!.toLowerCase(), password };
    expect((await server.call('auth/resetPassword', { body, headers: on('new phone') })).status).toBe(200);
    expect((await login()).status).toBe(200);
  });

  it.each([
    ['on a new device, where others of the same place guess', (n: number) => `bot ${n}`],
    ['on a device of theirs, where they were wrong themselves', () => 'tablet'],
  ])('offers blocked users a password reset that works, %s', async (how, guesser) => {
    // The two cases need different members, or the second would inherit the limits of the first.
    const { email, username, password } = await server.member(how.includes('new') ? 'ana' : 'eve');
    const login = (password: string, deviceId: string) =>
      server.call('auth/login', { body: { usernameOrEmail: username, password }, headers: on(deviceId) });
    // Only in the second case is the tablet known to the account before the wrong guesses begin.
    if (guesser(0) === 'tablet') await login(password, 'tablet');
    // Stops at the first refusal, so the test doesn't depend on the exact limit as long as it is
    // reached within 110 guesses.
    for (let n = 0; n < 110; n++) if ((await login('wrong', guesser(n))).status === 429) break;
    // The password is right here, so the refusal comes from the block alone.
    const refused = await login(password, 'tablet');
    expect([refused.status, refused.body.message]).toEqual([429, expect.stringContaining('Forgot password?')]);

    await post('auth/forgotPassword', { email });
    // The mail reads "code at page", so the first word is the code.
    const [code] = (await mailed(email)).split(' ');
    const body = { email, code, password: 'new password' };
    expect((await server.call('auth/resetPassword', { body, headers: on('tablet') })).status).toBe(200);
    expect((await login('new password', 'tablet')).status).toBe(200);
  });
});
