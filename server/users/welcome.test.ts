import type { LlmModel } from '@/types/llm';
import { idOf } from '../../world/ids';
import { openStore } from '../collections';
import { createDocuments } from '../documents/documents';
import { startTestServer, type TestServer } from '../testing';
import { addUser } from './newUser';
import { countMove } from './welcome';

/** Begins a story, and answers what makes a move in it. */
async function playing(server: TestServer, token: () => string) {
  const ask = async (path: string, body: object) => (await server.call(path, { token: token(), body })).body.data;
  const { _id } = await ask('chats', { _storylineId: idOf('storyline', 'kestrel-bridge') });
  await ask(`chats/${_id}/start`, { personaName: 'Eve' });
  return async () => {
    const [, reply] = await ask(`chats/${_id}/messages`, { type: 'normal', content: 'I look around.' });
    const telling = `chats/${_id}/messages/${reply._id}/stream/start`;
    return (await server.send(telling, { token: token(), body: { mode: 'normal' } })).text();
  };
}

it('gives those who join in a rush what newcomers are given once they have played, and nothing for waiting', async () => {
  const server = await startTestServer({ mostNewAccounts: 80, trustedProxies: '127.0.0.1' });
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now);
  const pass = (seconds: number) => clock.mockReturnValue(Date.now() + 1000 * seconds);
  // Every line has as many of the longer addresses as it likes.
  let calls = 0;
  const creditOf = async (token: string) => {
    const headers = { 'X-Forwarded-For': `2001:db8::${++calls}` };
    const { freeBalance, paidBalance } = (await server.call('auth/profile', { token, headers })).body.data;
    return freeBalance + paidBalance;
  };
  const newest = async (token: string) =>
    (await server.call('notifications?page=1', { token })).body.data.notifications[0]?.title as string;

  const credits = [];
  for (let n = 0; n < 5; n++) credits.push(await creditOf(await server.withGoogle(`rush${n}@example.com`)));
  expect(credits).toEqual([15, 15, 15, 15, 1]);
  const { email, password, ...eve } = await server.member('eve');
  let { token } = eve;
  expect([await creditOf(token), await newest(token)]).toEqual([1, 'Your welcome credit comes tomorrow']);
  expect((await server.call('sister-transfer/in', { token, body: { amount: 1 } })).status).toBe(400);

  const move = await playing(server, () => token);
  // Nobody reads so fast: only the first of them counts.
  for (let n = 0; n < 8; n++) await move();
  expect(await creditOf(token)).toBeLessThan(1);
  pass(25 * 3600);
  const again = (await server.call('auth/login', { body: { usernameOrEmail: email, password } })).body.data;
  const road = '/identitytoolkit.googleapis.com/v1/accounts:signInWithCustomToken';
  token = (await server.call(road, { body: { token: again.token } })).body.idToken;
  expect(await creditOf(token)).toBeLessThan(1);
  for (let n = 1; n < 8; n++) {
    expect(await newest(token)).toContain('comes tomorrow');
    pass(25);
    await move();
  }
  expect([await creditOf(token), await newest(token)]).toEqual([expect.closeTo(15, 0), 'Your welcome credit is here']);
  clock.mockRestore();
  await server.close();
});

it('gives new accounts of one place no more in a day than a class needs, whatever the others play', async () => {
  const server = await startTestServer({ mostNewAccounts: 10 });
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now());
  const creditOf = async (token: string) => {
    const { freeBalance, paidBalance } = (await server.call('auth/profile', { token })).body.data;
    return freeBalance + paidBalance;
  };
  const credits = [];
  for (let n = 0; n < 8; n++) credits.push(await creditOf(await server.withGoogle(`class${n}@example.com`)));
  expect(credits).toEqual([15, 1, 1, 1, 1, 0, 0, 0]);
  const { token } = await server.member('late');
  expect(await creditOf(token)).toBe(0);
  const move = await playing(server, () => token);
  for (let n = 0; n < 10; n++) {
    expect(await move()).toContain('"content"');
    clock.mockReturnValue(Date.now() + 25_000);
  }
  expect(await creditOf(token)).toBe(0);
  clock.mockRestore();
  await server.close();
});

it('gives those who have played their welcome on another day, so many at one place', () => {
  const store = openStore(null);
  const services = { store, documents: createDocuments(store) };
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now());
  const players = Array.from({ length: 15 }, () => {
    const { _id } = addUser(store, store.accounts.add({ providers: [], lastSignInAt: '' }));
    return store.users.change(_id, {
      welcomedAt: new Date(Date.now()).toISOString(),
      welcomeIn: { moves: 8 },
    })._id;
  });
  const play = (moves: number) => {
    for (let n = 0; n < moves; n++) {
      clock.mockReturnValue(Date.now() + 21_000);
      for (const _id of players) countMove(services, _id);
    }
    return players.filter(_id => store.users.need(_id).paidBalance).length;
  };
  const nextDay = () => clock.mockReturnValue(Date.now() + 25 * 3600_000);
  expect(play(17)).toBe(0);
  nextDay();
  expect([play(1), play(5)]).toEqual([10, 10]);
  const told = store.notifications.where({ _userId: players.at(-1) }).map(({ title }) => title);
  expect(told).toEqual(['Your welcome credit comes a little later']);
  nextDay();
  expect(play(1)).toBe(15);
  clock.mockRestore();
});

it('gives the first guests of a place credit, and tells stories to the others for free', async () => {
  const server = await startTestServer({ mostNewAccounts: 3 });
  const creditOf = async (token: string) => (await server.call('auth/profile', { token })).body.data.freeBalance;
  const guests: string[] = [];
  for (let n = 0; n < 20; n++) guests.push(await server.guest());
  const credits = [];
  for (const token of guests) credits.push(await creditOf(token));
  expect(credits).toEqual([1, 1, 1, 1, 1, ...Array(15).fill(0)]);

  const last = guests.at(-1)!;
  expect((await server.call('notifications?page=1', { token: last })).body.data.notifications[0].title).toBe(
    'Play on for free',
  );
  const move = await playing(server, () => last);
  for (let n = 0; n < 10; n++) expect(await move()).toContain('"content"');
  expect(await creditOf(last)).toBe(0);
  // A turn that was free says nothing of what one by another model costs.
  const ask = async (path: string, body?: object, method?: 'PUT') =>
    (await server.call(path, { token: last, body, method })).body;
  const [{ _id }] = (await ask('chats')).data.data;
  const { _id: _llmId } = (await ask('llms')).data.find(({ free, premium }: LlmModel) => !free && !premium);
  await ask(`chats/${_id}`, { _llmId }, 'PUT');
  expect(await ask(`chats/${_id}/messages`, { type: 'normal', content: 'And now?' })).toMatchObject({
    data: { insufficientBalance: true },
  });
  // Nor is there an end of guests who come for today's reward.
  const answers = [];
  for (let n = 0; n < 60; n++) {
    const body = { acceptNoReward: false };
    answers.push((await server.call('dailyCheckin', { method: 'PUT', token: await server.guest(), body })).status);
  }
  expect(answers.filter(status => status === 200)).toHaveLength(50);
  // They have taken nothing from whoever gets a full account there.
  expect(await creditOf(await server.withGoogle('joining@example.com', last))).toBe(10);
  await server.close();
});
