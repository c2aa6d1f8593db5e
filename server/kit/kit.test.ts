import { once } from 'node:events';
import { connect } from 'node:net';
import fastify from 'fastify';
import { openStore } from '../collections';
import type { Server } from '../server';
import { area, registerArea } from './area';
import { badRequest, gate } from './errors';
import { newestFirst } from './lists';
import { createPace } from './pace';
import { deltas, stream } from './stream';
import { startTestServer, type TestServer } from './testing';

it('sends only what changed of a growing record', () => {
  const change = deltas();
  const calls = [{ name: 'roll' }];
  const states = [
    { _id: '1', content: 'The door', toolCalls: [], cost: 1 },
    { _id: '1', content: 'The door opens', toolCalls: [], cost: 1 },
    { _id: '1', content: 'The door opens', toolCalls: calls, cost: 2 },
    { _id: '1', content: 'The door opens', toolCalls: calls, cost: 2 },
    { _id: '1', content: 'A door', toolCalls: calls, cost: 2 },
    { _id: '1', content: 'A door' },
  ];
  expect(states.map(change)).toEqual([
    states[0],
    { d: 1, a: { content: ' opens' } },
    { d: 1, s: { toolCalls: calls, cost: 2 } },
    null,
    { d: 1, s: { content: 'A door' } },
    states[5],
  ]);
});

describe('a running server', () => {
  let server: TestServer;
  beforeAll(async () => {
    server = await startTestServer();
  });
  afterAll(() => server.close());

  it('answers refusals as the application reads them', async () => {
    const asked = async (path: string, token?: string) => {
      const { status, body } = await server.call(path, { token });
      return [status, body.message];
    };
    expect(await asked('auth/profile')).toEqual([401, 'Please sign in first.']);
    expect(await asked('auth/profile', 'forged')).toEqual([401, 'Your sign-in has run out.']);
    expect(await asked('nothing')).toEqual([404, 'This server does not answer GET /api/nothing.']);
  });

  it('refuses what nobody means to send, at once', async () => {
    const token = await server.guest();
    const put = async (body: string) => {
      const started = process.cpuUsage();
      const answer = await fetch(`${server.url}/api/auth/profile`, {
        method: 'PUT',
        headers: { 'Content-Type': 'application/json', Authorization: token },
        body,
      });
      expect(process.cpuUsage(started).user).toBeLessThan(1_000_000);
      return answer.status;
    };
    const nested = (depth: number) => `{"defaultChatSettings":${'['.repeat(depth)}${']'.repeat(depth)}}`;
    expect(await put(nested(100_000))).toBe(400);
    expect(await put(JSON.stringify({ defaultChatSettings: { note: 'a'.repeat(90_000) } }))).toBe(400);
    expect(await put(JSON.stringify({ bio: 'a'.repeat(200_000) }))).toBe(400);
    expect(await put(JSON.stringify({ bio: 'a'.repeat(9_000_000) }))).toBe(413);
    const login = { usernameOrEmail: 'ada', password: '\ufdfa'.repeat(1_000_000) };
    expect((await server.call('auth/login', { body: login })).status).toBe(400);
    const address = { email: `a@${'.'.repeat(80_000)}@` };
    expect((await server.call('auth/sendEmailVerification', { body: address })).status).toBe(400);
  });

  it('closes connections whose request never ends', async () => {
    const impatient = await startTestServer({ patience: 600 });
    const { port, hostname } = new URL(impatient.url);
    const begun = [
      '',
      'GET / HTTP/1.1\r\nHost: a',
      'POST /api/chats HTTP/1.1\r\nHost: a\r\nContent-Length: 9\r\n\r\n{',
    ];
    const ends = begun.map(async start => {
      const socket = connect(Number(port), hostname);
      socket.write(start);
      socket.resume();
      await once(socket, 'close');
    });
    await Promise.all(ends);
    await impatient.close();
  });

  it('misbehaves as often as a test asks it to', async () => {
    const body = { data: 'MFA_REQUIRED', message: 'Again, please.' };
    await server.call('/control/faults', { body: { path: 'auth/*', status: 418, body } });
    expect(await server.call('auth/profile')).toEqual({ status: 418, body });
    expect((await server.call('auth/profile')).status).toBe(401);
    await server.call('/control/faults', { body: { path: '**', method: 'GET', cutAfter: 0 } });
    await expect(server.call('auth/profile')).rejects.toThrow();
  });
});

it('keeps nothing of a call that is refused in the end', async () => {
  const app = fastify();
  const store = openStore(null);
  const rate = () => store.ratings.add({ _userId: 'u', rating: 'like' });
  const notes = area(({ post }) => {
    post('kept', { access: 'public' }, () => rate() && null);
    post('refused', { access: 'public' }, () => {
      rate();
      throw badRequest('No.');
    });
  });
  registerArea(app, { store } as Server, notes);
  const url = await app.listen({ port: 0, host: '127.0.0.1' });
  for (const path of ['refused', 'kept']) await fetch(`${url}/api/${path}`, { method: 'POST' });
  expect(store.ratings.size).toBe(1);
  await app.close();
});

describe('event streams', () => {
  const open = async (work: Parameters<typeof stream>[0], headers = {}, cutAfter?: number) => {
    const app = fastify();
    app.get('/', (request, reply) => {
      request.cutAfter = cutAfter;
      return stream(work).answer({ pace: createPace() }, request, reply);
    });
    const url = await app.listen({ port: 0, host: '127.0.0.1' });
    return { answer: await fetch(url, { headers }), close: () => app.close() };
  };

  it('carries frames, events and deltas to the end marker', async () => {
    const { answer, close } = await open(
      out => {
        out.event('start', { n: 1 });
        out.update({ content: 'a' });
        out.update({ content: 'ab' });
      },
      { 'X-Stream-Format': 'delta' },
    );
    expect(await answer.text()).toBe(
      'event: start\ndata: {"n":1}\n\ndata: {"content":"a"}\n\ndata: {"d":1,"a":{"content":"b"}}\n\ndata: [DONE]\n\n',
    );
    await close();
  });

  it('tells a failure and ends', async () => {
    const { answer, close } = await open(() => {
      throw gate(403, 'UK_AGE_VERIFICATION_REQUIRED', 'How old are you?');
    });
    expect(await answer.text()).toBe(
      'data: {"error":true,"message":"How old are you?","data":{"data":"UK_AGE_VERIFICATION_REQUIRED"}}\n\ndata: [ERROR]\n\n',
    );
    await close();
  });

  it('finishes its work after the connection broke', async () => {
    const finished = new Promise<string>(resolve => {
      open(
        async out => {
          for (let n = 0; n < 5; n += 1) {
            out.frame({ n });
            await out.pause(5);
          }
          resolve(out.gone ? 'alone' : 'watched');
        },
        {},
        2,
      ).then(async ({ answer, close }) => {
        await expect(answer.text()).rejects.toThrow();
        await close();
      });
    });
    expect(await finished).toBe('alone');
  });
});

it('puts what was added last first, also within one moment', () => {
  const rows = ['2026-01-02', '2026-01-01', '2026-01-02'].map((createdAt, i) => ({ _id: `${i}`, createdAt }));
  expect(newestFirst(rows).map(({ _id }) => _id)).toEqual(['2', '0', '1']);
});
