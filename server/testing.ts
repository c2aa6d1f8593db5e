import type { Area } from '../kit/area';
import type { Shape } from '../kit/shape';
import { createServer, type Settings } from './server';

/** Calls a server that was started for tests, as whoever one likes. */
export function callerOf(url: string) {
  const send = (path: string, { method, body, token, headers }: CallOptions = {}) =>
    fetch(path.startsWith('/') ? url + path : `${url}/api/${path}`, {
      method: method ?? (body ? 'POST' : 'GET'),
      headers: { 'Content-Type': 'application/json', ...(token && { Authorization: token }), ...headers },
      body: body && JSON.stringify(body),
    });
  const call = async (path: string, options?: CallOptions) => {
    const answer = await send(path, options);
    const text = await answer.text();
    return { status: answer.status, body: text ? JSON.parse(text) : null };
  };
  /** A new guest; answers the token for their calls. */
  const guest = async (): Promise<string> =>
    (await call('/identitytoolkit.googleapis.com/v1/accounts:signUp', { method: 'POST', body: {} })).body.idToken;

  /** What a provider says of somebody who has shown it who they are. */
  const proved = async (sub: string, email = sub) => {
    const { proof } = (await call(`/control/proof?${new URLSearchParams({ sub, email })}`)).body;
    return JSON.stringify({ sub, email, name: `Reader ${sub}`, proof });
  };
  const credential = async (sub: string, email = sub, providerId = 'google.com') =>
    String(new URLSearchParams({ providerId, id_token: await proved(sub, email) }));

  /** Somebody who signs in with Google; the token of a guest goes on as theirs. */
  const withGoogle = async (email: string, idToken?: string): Promise<string> => {
    const road = '/identitytoolkit.googleapis.com/v1/accounts:signInWithIdp';
    return (await call(road, { body: { postBody: await credential(email), idToken } })).body.idToken;
  };

  /** Somebody with a full account, signed in. */
  const member = async (username: string, password = 'open sesame'): Promise<Member> => {
    const email = `${username}@example.com`.toLowerCase();
    await call('auth/sendEmailVerification', { body: { email } });
    const code = (await call(`/control/mail?to=${email}`)).body[0].content;
    const { status, body } = await call('auth/register', { body: { username, email, password, code } });
    if (status !== 200) throw new Error(`${username} could not register: ${body?.message}`);
    const road = '/identitytoolkit.googleapis.com/v1/accounts:signInWithCustomToken';
    const { localId, idToken, refreshToken } = (await call(road, { body: { token: body.data.token } })).body;
    return { username, email, password, uid: localId, token: idToken, refreshToken };
  };

  return { url, send, call, guest, member, proved, credential, withGoogle };
}

/** A server of its own for one test file, in memory unless told otherwise, without pauses. Close it in `afterAll`. */
export async function startTestServer(settings: Partial<Settings> = {}) {
  const app = await createServer({
    dataDir: null,
    test: true,
    print: () => {},
    ...settings,
  });
  const caller = callerOf(await app.listen({ port: 0, host: '127.0.0.1' }));
  await caller.call('/control/speed', { body: { full: true } });
  return { ...caller, close: () => app.close() };
}

/** The same, open for as long as the tests around it run: call it where they are described, and use it within them. */
export function openTestServer() {
  const server = {} as TestServer;
  beforeAll(async () => void Object.assign(server, await startTestServer()));
  afterAll(() => server.close());
  return server;
}

interface CallOptions {
  method?: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  body?: object;
  token?: string;
  headers?: Record<string, string>;
}

export interface Member {
  username: string;
  email: string;
  password: string;
  uid: string;
  /** For the calls of this user. */
  token: string;
  refreshToken: string;
}

export type TestServer = Awaited<ReturnType<typeof startTestServer>>;

export interface Route {
  method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  /** Below `/api/`. */
  path: string;
  access?: 'user' | 'unproven' | 'anyone' | 'public';
  body?: Shape<object>;
  query?: Shape<object>;
}

/** The calls that an area answers. */
export function routesOf(define: Area): Route[] {
  const routes: Route[] = [];
  const register =
    (method: Route['method']) =>
    (path: string, ...[options]: unknown[]) => {
      routes.push({ method, path, ...(typeof options === 'object' ? options : {}) });
    };
  define({
    get: register('GET'),
    post: register('POST'),
    put: register('PUT'),
    patch: register('PATCH'),
    delete: register('DELETE'),
  });
  return routes;
}
