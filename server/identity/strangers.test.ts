import { askedBy } from '../../kit/asker';
import { createMail } from '../../kit/mail';
import { createNarrows } from '../../kit/narrows';
import { createSafe } from '../../kit/safe';
import { stored } from '../chats/records';
import type { Branch } from '../chats/types';
import { openStore } from '../collections';
import type { LiveDocument } from '../documents/types';
import { openTestServer } from '../testing';
import { addUser } from '../users/newUser';
import { createAttempts } from './attempts';
import { createCodes } from './codes';
import { createGuesses } from './guesses';
import { createGuests, forgetVisitors, noteGuest } from './guests';
import { digest, markOfPlace } from './secrets';
import type { Account } from './types';

/**
 * Answers what becomes of guesses at Ada's account, who has signed in with her laptop, at home and at the office. Whoever has
 * to wait for their turn has it at once, or never.
 */
function guessing(what = 'sign in', hasTurns = false) {
  const guess = createGuesses(
    createAttempts(),
    place => place,
    async () => hasTurns,
  );
  const ada = { _id: 'ada', devices: [digest('laptop')], places: ['home', 'office'] } as Account;
  return (place: string, deviceId: string, isRight = false, account = ada) =>
    askedBy(place, () => guess(what, { account, named: '', deviceId }, () => isRight)).then(
      right => (right ? 'in' : 'wrong'),
      () => 'refused',
    );
}
const other = (n: number) => ({ _id: `somebody ${n}` }) as Account;

it.each<[string, (n: number) => [place: string, deviceId: string, isRight?: boolean, account?: Account], number]>([
  ['on one device', () => ['far away', 'bot'], 5],
  ['on invented devices', n => ['far away', `bot ${n}`], 20 + 80],
  ['from many places', n => [`far away ${n}`, 'bot'], 1000],
  ['from some places on many devices', n => [`far away ${n % 20}`, `bot ${n}`], 400],
  ['on one device at the same place', () => ['office', 'bot'], 5],
  ['at many accounts', n => ['far away', 'bot', false, other(n)], 20],
  ['at many accounts on invented devices', n => ['far away', `bot ${n}`, false, other(n)], 300],
  ['at many accounts at the same place', n => ['office', `bot ${n}`, false, other(n)], 300],
])('slows down who guesses %s, and never the owner', async (_how, stranger, most) => {
  const sign = guessing();
  const answers: string[] = [];
  for (let n = 0; n < 1000; n++) answers.push(await sign(...stranger(n)));
  expect(answers.filter(answer => answer === 'wrong').length).toBeLessThanOrEqual(most);
  for (const place of ['office', 'home', 'a hotel']) {
    expect([await sign(place, 'laptop', true), await sign(place, `new phone at ${place}`, true)]).toEqual(['in', 'in']);
  }
});

it('lets people in where others guess at many accounts: slowly, unless it is theirs that was guessed at', async () => {
  jest.useFakeTimers();
  const sign = guessing('sign in', true);
  const answers: string[] = [];
  const guessAll = async (from: number, to: number) => {
    for (let n = from; n < to; n++)
      void sign('school', `bot ${n}`, false, other(n)).then(answer => answers.push(answer));
    await jest.advanceTimersByTimeAsync(0);
  };
  await guessAll(0, 400);
  expect(answers).toHaveLength(300);
  // Nobody can tell by the time that an answer takes that it is the right one.
  const right = jest.fn();
  void sign('school', 'new phone', true).then(right);
  await jest.advanceTimersByTimeAsync(5000);
  expect(right).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(5000);
  expect(right).toHaveBeenCalledWith('in');
  expect(answers).toEqual(Array(400).fill('wrong'));
  for (let n = 0; n < 10; n++) void sign('school', `bot ${n}`, false, other(1000)).then(answer => answers.push(answer));
  await jest.advanceTimersByTimeAsync(10_000);
  expect(answers.slice(400).sort()).toEqual([...Array(5).fill('refused'), ...Array(5).fill('wrong')]);
  jest.useRealTimers();
});

it('lets by turns the newest go on and whoever has waited longest', async () => {
  jest.useFakeTimers();
  const narrows = createNarrows({ every: 100, longest: 1000 });
  const order: string[] = [];
  const come = (name: string, place = 'here', isFree = false) =>
    void narrows(place, isFree).then(isTurn => order.push(isTurn ? name : `not ${name}`));
  for (let n = 0; n < 25; n++) come(`${n}`);
  await jest.advanceTimersByTimeAsync(250);
  come('new');
  come('elsewhere', 'there');
  await jest.advanceTimersByTimeAsync(100);
  expect(order).toEqual(['24', '0', 'new', 'elsewhere']);
  await jest.advanceTimersByTimeAsync(2000);
  expect(order).toHaveLength(27);
  expect(order.filter(name => name.startsWith('not')).length).toBeGreaterThan(10);
  for (const name of ['first', 'second']) {
    for (let n = 0; n < 100; n++) come('free', 'here', true);
    come(name);
  }
  await jest.advanceTimersByTimeAsync(200);
  expect(order).toEqual(expect.arrayContaining(['first', 'second']));
  jest.useRealTimers();
});

it.each([
  ['one place', () => 'far away'],
  ['many places', (n: number) => `far away ${n}`],
  ['the same place', () => 'office'],
])('leaves a thief who knows the password few guesses at the second factor from %s', async (_from, placeOf) => {
  const prove = guessing('second factor');
  const answers: string[] = [];
  for (let n = 0; n < 200; n++) answers.push(await prove(placeOf(n), `bot ${n}`));
  expect(answers.filter(answer => answer === 'wrong').length).toBeLessThanOrEqual(20);
  const withNewPassword = { _id: 'ada', era: 1 } as Account;
  expect([
    await prove('home', 'laptop', true),
    await prove('home', 'new phone', true),
    await prove('a hotel', 'new phone', true, withNewPassword),
  ]).toEqual(['in', 'in', 'in']);
});

describe('codes', () => {
  afterEach(() => void jest.useRealTimers());
  const key = new Uint8Array(32);
  const open = (mail = createMail(() => {}), store = openStore(null)) => ({
    mail,
    codes: createCodes({ store, mail, safe: createSafe(key) }),
  });
  const email = 'ada@example.com';
  const prove = async ({ codes }: ReturnType<typeof open>, deviceId: string, code: string) =>
    codes.prove('address', { email, deviceId, code }).then(
      use => {
        use();
        return 'proven';
      },
      () => 'refused',
    );

  it('lets in whoever reads the newest letter, whatever others at the same place ask and guess', async () => {
    jest.useFakeTimers();
    const here = open();
    for (let n = 0; n < 60; n++) here.codes.send('address', email, `bot ${n}`);
    for (let n = 0; n < 600; n++) void prove(here, `bot ${n % 300}`, 'wrong');
    await jest.advanceTimersByTimeAsync(60_000);
    here.codes.send('address', email, 'phone');
    const [newest] = here.mail.sentTo(email);
    expect(here.mail.sentTo(email).length).toBeLessThan(13);
    const both = [1, 2].map(() => prove(here, 'phone', newest!.content));
    await jest.advanceTimersByTimeAsync(90_000);
    expect((await Promise.all(both)).sort()).toEqual(['proven', 'refused']);
  });

  it('are as good as secret to whoever invents devices, and let their reader in all the same', async () => {
    jest.useFakeTimers();
    const here = open();
    for (let n = 0; n < 2000; n++) void here.codes.send('address', email, `bot ${n}`);
    const [newest] = here.mail.sentTo(email);
    const guesses: string[] = [];
    for (let n = 0; n < 1000; n++) void prove(here, `bot ${10 + n}`, 'wrong').then(answer => guesses.push(answer));
    await jest.advanceTimersByTimeAsync(0);
    expect(guesses.length).toBeLessThan(10);
    const reads = prove(here, 'bot 1999', newest!.content);
    await jest.advanceTimersByTimeAsync(41_000);
    expect(await reads).toBe('proven');
  });

  it.each([
    ['one mailbox', () => email, 250],
    ['many mailboxes', (n: number) => `reader${n % 300}@example.com`, 1700],
  ])('are hardly guessed at in an hour, at %s, and known devices wait for nobody', async (_at, of, most) => {
    jest.useFakeTimers();
    const store = openStore(null);
    store.accounts.add({ email, devices: [digest('her phone')] } as Account);
    const here = open(undefined, store);
    let heard = 0;
    for (let n = 0; n < 900; n++) {
      askedBy(`far away ${n % 5}`, () => {
        const bot = { email: of(n), deviceId: `bot ${n}`, code: 'wrong' };
        try {
          void Promise.resolve(here.codes.send('address', bot.email, bot.deviceId)).catch(() => {});
        } catch {
          // Where no letter leaves, there is no code to guess.
          return;
        }
        for (let tries = 0; tries < 5; tries++)
          void here.codes.prove('address', bot).catch(({ status }) => {
            if (status === 400) heard++;
          });
      });
      await jest.advanceTimersByTimeAsync(4000);
    }
    expect(heard).toBeLessThan(most);
    void here.codes.send('address', email, 'her phone');
    expect(await prove(here, 'her phone', here.mail.sentTo(email)[0]!.content)).toBe('proven');
  });

  it('come to whoever asks for the first time where they are, though a stranger has used up the others', async () => {
    const here = open();
    const asks = (n: number) => askedBy('a stranger', () => here.codes.send('address', email, `bot ${n}`));
    for (let n = 0; n < 110; n++) asks(n);
    const before = here.mail.sentTo(email).length;
    const ask = () => askedBy('home', () => here.codes.send('address', email, 'phone'));
    ask();
    const [newest, ...others] = here.mail.sentTo(email);
    expect(others).toHaveLength(before);
    expect(await prove(here, 'phone', newest!.content)).toBe('proven');
    ask();
    expect(here.mail.sentTo(email)).toHaveLength(before + 1);
  });

  it.each([
    ['a dozen places', 12, 1000],
    ['a hundred places', 100, 21_000],
  ])(
    'come to their reader at a new place, though strangers at %s have used up all others',
    async (_from, places, ms) => {
      jest.useFakeTimers();
      const store = openStore(null);
      store.accounts.add({ email } as Account);
      const { codes, mail } = open(undefined, store);
      const all = jest.spyOn(mail, 'send');
      const ways = [
        (deviceId: string) => void codes.send('address', email, deviceId),
        (deviceId: string) => codes.sendReset(email, 'a page', deviceId),
      ];
      for (const ask of ways) {
        all.mockClear();
        for (let n = 0; n < 5 * places; n++) askedBy(`far away ${n % places}`, () => ask(`bot ${n}`));
        expect(all.mock.calls.length).toBeLessThan(35);
        const before = all.mock.calls.length;
        askedBy('a hotel', () => ask('phone'));
        await jest.advanceTimersByTimeAsync(ms);
        expect(all.mock.calls.length).toBe(before + 1);
      }
      const [{ content } = { content: '' }] = mail.sentTo(email).filter(({ subject }) => subject.includes('code'));
      expect(await prove({ codes, mail }, 'phone', content)).toBe('proven');
    },
  );

  it('reach few people who never answer, from one device or from one place, and always the owner of an account', async () => {
    jest.useFakeTimers();
    const store = openStore(null);
    const places = [markOfPlace(createSafe(key), 'here')];
    store.accounts.add({ email, devices: [digest('her phone')], places } as Account);
    const { codes, mail } = open(undefined, store);
    const all = jest.spyOn(mail, 'send');
    const ask = async (to: string, deviceId: string, place = 'here') =>
      askedBy(place, () => codes.send('address', to, deviceId));
    const flood = async (minutes: number, deviceOf: (n: string) => string) => {
      const before = all.mock.calls.length;
      for (let n = 0; n < 60 * minutes; n++) {
        void ask(`reader${n}@${deviceOf(`${n}`).replace(' ', '')}.example`, deviceOf(`${n}`)).catch(() => {});
        await jest.advanceTimersByTimeAsync(1000);
      }
      return all.mock.calls.length - before;
    };
    expect(await flood(10, () => 'bot')).toBeLessThan(35);
    await ask('bo@example.com', 'tablet');
    expect(mail.sentTo('bo@example.com')).toHaveLength(1);
    expect(await flood(10, n => `bot ${n}`)).toBeLessThan(120);
    expect(await flood(10, n => `another ${n}`)).toBeLessThan(30);

    await jest.advanceTimersByTimeAsync(60_000);
    const newcomer = ask('cy@example.com', 'laptop');
    await jest.advanceTimersByTimeAsync(25_000);
    await newcomer;
    await ask(email, 'her phone');
    askedBy('here', () => codes.sendReset(email, 'a page', 'her new phone'));
    const change = () => codes.send('newAddress', 'ada@elsewhere.example', 'her phone');
    await askedBy('ada', change, 'ada', 'here');
    expect(['cy@example.com', email, 'ada@elsewhere.example'].map(to => mail.sentTo(to).length)).toEqual([1, 2, 1]);
  });

  it('leave without end where people answer them', async () => {
    const { codes, mail } = open();
    for (let n = 0; n < 300; n++) {
      const reader = { email: `pupil${n}@example.com`, deviceId: 'the one computer' };
      await codes.send('address', reader.email, reader.deviceId);
      await codes.prove('address', { ...reader, code: mail.sentTo(reader.email)[0]!.content });
    }
  });

  it('are counted by mailbox, and open no account for an address that may be somebody else’s', async () => {
    const { codes, mail } = open();
    const all = jest.spyOn(mail, 'send');
    const ask = (to: string, n: number) => {
      try {
        void codes.send('address', to, `bot ${n}`);
      } catch {}
    };
    const name = 'adalovelace';
    for (let n = 0; n < 50; n++) ask(`${name.slice(0, 1 + (n % 10))}.${name.slice(1 + (n % 10))}@gmail.com`, n);
    expect(all.mock.calls.length).toBeLessThan(15);
    for (let n = 0; n < 50; n++) ask(`ada+${n}@example.com`, n);
    expect(all.mock.calls.length).toBeLessThan(30);
    void codes.send('address', email, 'bot 0');
    const [noted] = mail.sentTo('ada+0@example.com');
    expect(await prove({ codes, mail }, 'bot 0', noted!.content)).toBe('refused');
  });

  it('hold on their device though the server has forgotten who asked, for half an hour', async () => {
    jest.useFakeTimers({ now: 0 });
    const before = open();
    before.codes.send('address', email, 'phone');
    const [{ content } = { content: '' }] = before.mail.sentTo(email);
    expect([await prove(open(), 'bot', content), await prove(open(), 'phone', content)]).toEqual(['refused', 'proven']);
    const later = open();
    jest.setSystemTime(31 * 60_000);
    expect(await prove(later, 'phone', content)).toBe('refused');
  });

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
  ])('go to %s: %s', (address, isGood) => {
    const send = () => open().codes.send('address', address, null);
    if (isGood) expect(send).not.toThrow();
    else expect(send).toThrow('valid e-mail address');
  });
});

it('always lets guests begin; where somebody does so without end, those make room who came in that rush', () => {
  const store = openStore(null);
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now);
  const guestBegins = createGuests(store);
  const begin = (minutes: number) => {
    clock.mockReturnValue(now + minutes * 60_000);
    const { _id: uid } = store.accounts.add({ providers: [], lastSignInAt: '' });
    const { _id } = addUser(store, store.accounts.need(uid));
    guestBegins('school', uid);
    return { _id, uid };
  };
  const reader = begin(0);
  for (let n = 0; n < 1000; n++) begin(0);
  const players = [begin(0), begin(0), begin(0)];
  store.follows.add({ _userId: players[0]!._id, _targetUserId: 'somebody' });
  store.documents.add({ uid: players[0]!.uid } as LiveDocument);
  const branch = store.branches.add({ _userId: players[1]!._id, _chatId: 'chat' } as Branch);
  for (const _id of ['1', '2']) store.messages.add(stored(branch, { _id, role: 'user', choices: [] }));
  store.accounts.change(players[2]!.uid, { passwordHash: 'set' });
  const rushed = Array.from({ length: 100 }, () => begin(0));
  // By then there is room for others again.
  for (let n = 0; n < 540; n++) begin(9);
  const newcomer = begin(9);
  for (let n = 0; n < 900; n++) begin(11);
  clock.mockRestore();
  for (const { _id, uid } of [reader, ...players, newcomer])
    expect([store.accounts.get(uid)?._userId, store.users.get(_id)?.uid]).toEqual([_id, uid]);
  expect(rushed.filter(({ uid }) => store.accounts.get(uid))).toEqual([]);
  expect(store.transactions.size).toBe(store.users.size);
});

it('forgets guests who came once, with all they have, and nobody who has come back or done something', async () => {
  const store = openStore(null);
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
  store.follows.add({ _userId: reader!._id, _targetUserId: 'somebody' });
  clock.setSystemTime(Date.now() + 20 * 24 * 3600_000);
  noteGuest(store, back!.account, back!.signIn);
  jest.useRealTimers();
  await forgetVisitors(store);
  const left = [once, back, reader].map(one =>
    Boolean(store.accounts.get(one!.account._id) && store.users.get(one!._id)),
  );
  expect([left, store.documents.size]).toEqual([[false, true, true], 2]);
});

describe('strangers who call', () => {
  const server = openTestServer();
  const post = (path: string, body: object) => server.call(path, { body });
  const mailed = async (to: string) => (await server.call(`/control/mail?to=${to}`)).body[0].content as string;
  const on = (deviceId: string) => ({ 'X-Device-Id': deviceId });

  it('keeps the code of each device apart, whatever strangers ask and guess', async () => {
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
    for (const guess of ['1', '2', '3', '4', '5', code])
      expect((await register(guess, 'strange')).status).not.toBe(200);
    expect((await register(code, 'own')).status).toBe(200);
  });

  it('sends a few letters, however many ask for them, and still lets their reader in', async () => {
    const email = 'kit@example.com';
    const ask = (deviceId: string) =>
      server.call('auth/sendEmailVerification', { body: { email }, headers: on(deviceId) });
    for (let n = 0; n < 40; n++) await ask(`strange ${n}`);
    expect((await ask('own')).status).toBe(200);
    expect((await server.call(`/control/mail?to=${email}`)).body.length).toBeLessThan(15);
    const register = (code: string, deviceId: string) =>
      server.call('auth/register', {
        body: { username: 'kit', email, password: 'secret', code },
        headers: on(deviceId),
      });
    // Ten of them have had letters of their own.
    for (let n = 0; n < 13; n++) expect((await register(`${n}`, `strange ${n}`)).status).toBe(400);
    expect((await register(await mailed(email), 'own')).status).toBe(200);

    await post('auth/login', { usernameOrEmail: email, password: 'secret', deviceId: 'own' });
    for (let n = 0; n < 40; n++) await post('auth/forgotPassword', { email });
    const sent = async () => (await server.call(`/control/mail?to=${email}`)).body as { content: string }[];
    const { length } = await sent();
    expect(length).toBeLessThan(30);
    // There is still one for a device of its owner's.
    await server.call('auth/forgotPassword', { body: { email }, headers: on('own') });
    const letters = await sent();
    expect(letters).toHaveLength(length + 1);
    const [code] = letters[0]!.content.split(' ');
    expect((await post('auth/resetPassword', { email, code, password: 'new password' })).status).toBe(200);
  });

  it('keeps a thief who guesses the password out of the way of its owner', async () => {
    const { token, password } = await server.member('liv');
    const login = { body: { usernameOrEmail: 'liv', password }, headers: on('own') };
    expect((await server.call('auth/login', login)).status).toBe(200);
    const change = (currentPassword: string, deviceId: string) =>
      server.call('auth/password', {
        method: 'PUT',
        token,
        body: { currentPassword, newPassword: 'another one' },
        headers: on(deviceId),
      });
    for (let n = 0; n < 8; n++) {
      // A stolen token makes no device the owner's.
      const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 10 * 60_000);
      await server.call('auth/token', { token, body: { deviceId: `strange ${n}` } });
      clock.mockRestore();
      await change(`guess ${n}`, `strange ${n}`);
    }
    expect((await change(password, 'strange 0')).status).toBe(429);
    expect((await change(password, 'own')).status).toBe(200);
  });

  it('lets people sign in while somebody tries one password after another', async () => {
    const { password } = await server.member('ola');
    const login = (usernameOrEmail: string) => server.call('auth/login', { body: { usernameOrEmail, password } });
    const answers: number[] = [];
    const guesses = Array.from({ length: 60 }, (_, n) =>
      login(`nobody ${n}`).then(({ status }) => answers.push(status)),
    );
    await guesses[0];
    expect((await login('ola')).status).toBe(200);
    expect(answers.filter(status => status === 400).length).toBeLessThan(20);
    await Promise.all(guesses);
  });

  it('lets the owner past wrong guesses on the same device, by a new password', async () => {
    const { email } = await server.member('jo');
    const password = 'new password';
    const login = () =>
      server.call('auth/login', { body: { usernameOrEmail: 'jo', password }, headers: on('new phone') });
    for (let guess = 0; guess < 6; guess++) await login();
    expect((await login()).status).toBe(429);
    await post('auth/forgotPassword', { email });
    const [, code, page] = /^(\S+) at (\S+)$/.exec(await mailed(email))!;
    expect(page).toBe(`http://localhost:${new URL(server.url).port}/resetPassword?email=jo%40example.com`);
    // Whoever tries two thousand in a second comes upon twelve digits one day.
    expect(code).toMatch(/^(?=.*[A-Z])(?:[A-Z\d]{4}-){2}[A-Z\d]{4}$/);
    await post('auth/forgotPassword', { email });
    for (let guess = 0; guess < 9; guess++) await post('auth/resetPassword', { email, code: `${guess}`, password });
    const body = { email, code: code!.toLowerCase(), password };
    expect((await server.call('auth/resetPassword', { body, headers: on('new phone') })).status).toBe(200);
    expect((await login()).status).toBe(200);
  });

  it.each([
    ['on a new device, where others of the same place guess', (n: number) => `bot ${n}`],
    ['on a device of theirs, where they were wrong themselves', () => 'tablet'],
  ])('names people a way in that works, %s', async (how, guesser) => {
    const { email, username, password } = await server.member(how.includes('new') ? 'ana' : 'eve');
    const login = (password: string, deviceId: string) =>
      server.call('auth/login', { body: { usernameOrEmail: username, password }, headers: on(deviceId) });
    if (guesser(0) === 'tablet') await login(password, 'tablet');
    for (let n = 0; n < 110; n++) if ((await login('wrong', guesser(n))).status === 429) break;
    const refused = await login(password, 'tablet');
    expect([refused.status, refused.body.message]).toEqual([429, expect.stringContaining('Forgot password?')]);

    await post('auth/forgotPassword', { email });
    const [code] = (await mailed(email)).split(' ');
    const body = { email, code, password: 'new password' };
    expect((await server.call('auth/resetPassword', { body, headers: on('tablet') })).status).toBe(200);
    expect((await login('new password', 'tablet')).status).toBe(200);
  });
});
