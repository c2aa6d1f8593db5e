/*
 * Tests the server from outside, over HTTP and raw sockets. Most tests share one server that is
 * started before them and closed after them; the test of slow requests starts its own, because it
 * needs a much shorter timeout.
 */
import { once } from 'node:events';
import { connect } from 'node:net';
import { measureCpuMs } from '../scripts/cpuTime';
import { startTestServer, type TestServer } from './testing';

describe('a running server', () => {
  let server: TestServer;
  beforeAll(async () => {
    server = await startTestServer();
  });
  afterAll(() => server.close());

  it('sends a status and a clear message for unauthenticated requests and unknown routes', async () => {
    // Returns status and message together, so that one comparison covers both.
    const asked = async (path: string, token?: string) => {
      const { status, body } = await server.call(path, { token });
      return [status, body.message];
    };
    expect(await asked('auth/profile')).toEqual([401, 'Please sign in first.']);
    expect(await asked('auth/profile', 'forged')).toEqual([401, 'Your session has expired. Please sign in again.']);
    expect(await asked('nothing')).toEqual([404, 'This server does not answer GET /api/nothing.']);
  });

  it('rejects malformed and oversized requests quickly', async () => {
    const token = await server.guest();
    const put = async (body: string) => {
      let status = 0;
      // Limits the processor time as well as checking the status: a request that is refused only
      // after long work fails here too.
      const cost = await measureCpuMs(async () => {
        const answer = await fetch(`${server.url}/api/auth/profile`, {
          method: 'PUT',
          headers: { 'Content-Type': 'application/json', Authorization: token },
          body,
        });
        status = answer.status;
      });
      expect(cost).toBeLessThan(1000);
      return status;
    };
    const nested = (depth: number) => `{"defaultChatSettings":${'['.repeat(depth)}${']'.repeat(depth)}}`;
    // About 200 KB, well below the general body limit, so the refusal must come from handling the
    // content: 100,000 nested arrays are a test for recursive code.
    expect(await put(nested(100_000))).toBe(400);
    // Here the nesting is shallow, but the list has 300,001 empty objects in about 900 KB.
    expect(await put(`{"defaultChatSettings":{"notes":[${'{},'.repeat(300_000)}{}]}}`)).toBe(400);
    expect(await put(JSON.stringify({ defaultChatSettings: { note: 'a'.repeat(90_000) } }))).toBe(400);
    expect(await put(JSON.stringify({ bio: 'a'.repeat(200_000) }))).toBe(400);
    // Nine million bytes exceed the limit of 4 MiB, hence 413 instead of 400.
    expect(await put(JSON.stringify({ bio: 'a'.repeat(9_000_000) }))).toBe(413);
    // This one character takes three bytes in UTF-8 and grows to 18 characters under Unicode
    // compatibility normalization, so a short password can become a long one. The two lengths used
    // are about 60 KB and 3 MB.
    const login = (letters: number) => ({ usernameOrEmail: 'ada', password: '\ufdfa'.repeat(letters) });
    expect((await server.call('auth/login', { body: login(20_000) })).status).toBe(400);
    expect((await server.call('auth/login', { body: login(1_000_000) })).status).toBe(413);
    // A long run of dots between two @ signs makes patterns that backtrack very slow.
    const address = { email: `a@${'.'.repeat(60_000)}@` };
    expect((await server.call('auth/sendEmailVerification', { body: address })).status).toBe(400);
  });

  it('closes connections whose request never ends', async () => {
    const impatient = await startTestServer({ timeoutMs: 600 });
    const { port, hostname } = new URL(impatient.url);
    // The three cases stop at different stages: before the first byte, within the headers, and
    // after one of nine announced body bytes.
    const begun = [
      '',
      'GET / HTTP/1.1\r\nHost: a',
      'POST /api/chats HTTP/1.1\r\nHost: a\r\nContent-Length: 9\r\n\r\n{',
    ];
    const ends = begun.map(async start => {
      const socket = connect(Number(port), hostname);
      socket.write(start);
      // Incoming data must be consumed, or the socket would stay paused and might never report
      // that it closed.
      socket.resume();
      await once(socket, 'close');
    });
    await Promise.all(ends);
    await impatient.close();
  });

  it('simulates an error response or a lost connection when a test asks for it', async () => {
    const body = { data: 'MFA_REQUIRED', message: 'Again, please.' };
    await server.call('/control/faults', { body: { path: 'auth/*', status: 418, body } });
    expect(await server.call('auth/profile')).toEqual({ status: 418, body });
    // The simulated fault applies to one request only, so the second call gets the real answer
    // again.
    expect((await server.call('auth/profile')).status).toBe(401);
    await server.call('/control/faults', { body: { path: '**', method: 'GET', cutAfter: 0 } });
    await expect(server.call('auth/profile')).rejects.toThrow();
  });
});
