/*
 * Starts a server for tests and gives them a client that talks to it over HTTP. `send` makes the
 * request, `call` reads the answer as JSON, and the sign-in helpers build on `call` to obtain
 * tokens. `openTestServer` ties starting and closing to the hooks of the test runner. Separately,
 * `listRoutesOfArea` collects the routes an area defines without starting anything.
 */
import type { ApiArea } from '../kit/area';
import type { InputShape } from '../kit/shape';
import { createServer, type ServerSettings } from './server';

export function createTestClient(url: string) {
  // A path with a leading slash is taken from the root of the server, any other from below
  // `/api/`. A body makes the request a POST unless a method is given, and the caller's headers
  // come last, so they can replace the defaults.
  const send = (path: string, { method, body, token, headers }: CallOptions = {}) =>
    fetch(path.startsWith('/') ? url + path : `${url}/api/${path}`, {
      method: method ?? (body ? 'POST' : 'GET'),
      headers: { 'Content-Type': 'application/json', ...(token && { Authorization: token }), ...headers },
      body: body && JSON.stringify(body),
    });
  const call = async (path: string, options?: CallOptions) => {
    const answer = await send(path, options);
    // Read as text first, because parsing an empty answer as JSON would throw. An error status
    // doesn't throw; tests have to look at `status`.
    const text = await answer.text();
    return { status: answer.status, body: text ? JSON.parse(text) : null };
  };
  const guest = async (): Promise<string> =>
    (await call('/identitytoolkit.googleapis.com/v1/accounts:signUp', { method: 'POST', body: {} })).body.idToken;

  /** The response of a sign-in provider for a user. */
  const proved = async (sub: string, email = sub) => {
    const { proof } = (await call(`/control/proof?${new URLSearchParams({ sub, email })}`)).body;
    return JSON.stringify({ sub, email, name: `Reader ${sub}`, proof });
  };
  // The provider's answer is packed as form fields inside one string, which `withGoogle` passes on
  // as `postBody`.
  const credential = async (sub: string, email = sub, providerId = 'google.com') =>
    String(new URLSearchParams({ providerId, id_token: await proved(sub, email) }));

  /** With the token of a guest, the guest account is continued. */
  const withGoogle = async (email: string, idToken?: string): Promise<string> => {
    const path = '/identitytoolkit.googleapis.com/v1/accounts:signInWithIdp';
    return (await call(path, { body: { postBody: await credential(email), idToken } })).body.idToken;
  };

  // The order is fixed: the code must have been mailed before it can be read, registration needs
  // the code, and the token that registration returns is then exchanged for those of the session.
  const member = async (username: string, password = 'open sesame'): Promise<TestUser> => {
    const email = `${username}@example.com`.toLowerCase();
    await call('auth/sendEmailVerification', { body: { email } });
    const code = (await call(`/control/mail?to=${email}`)).body[0].content;
    const { status, body } = await call('auth/register', { body: { username, email, password, code } });
    // Stops here with the server's message, since the next step would otherwise fail on missing
    // data and hide the cause.
    if (status !== 200) throw new Error(`${username} could not register: ${body?.message}`);
    const path = '/identitytoolkit.googleapis.com/v1/accounts:signInWithCustomToken';
    const { localId, idToken, refreshToken } = (await call(path, { body: { token: body.data.token } })).body;
    return { username, email, password, uid: localId, token: idToken, refreshToken };
  };

  return { url, send, call, guest, member, proved, credential, withGoogle };
}

/** By default, data is kept in memory and delays aren't simulated. Close the server in `afterAll`. */
export async function startTestServer(settings: Partial<ServerSettings> = {}) {
  const app = await createServer({
    dataDir: null,
    test: true,
    print: () => {},
    ...settings,
  });
  // Port 0 lets the system choose a free port, so several test files can run servers side by side.
  const caller = createTestClient(await app.listen({ port: 0, host: '127.0.0.1' }));
  await caller.call('/control/speed', { body: { full: true } });
  return { ...caller, close: () => app.close() };
}

/** The server starts and stops with the surrounding `describe` block. Use the result only inside tests. */
export function openTestServer() {
  // Empty until `beforeAll` has run. The same object is filled later, so taking a method out of it
  // at the top of a file would give undefined.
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

export interface TestUser {
  username: string;
  email: string;
  password: string;
  uid: string;
  token: string;
  refreshToken: string;
}

export type TestServer = Awaited<ReturnType<typeof startTestServer>>;

export interface DefinedRoute {
  method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  /** Path of the call below `/api/`. */
  path: string;
  access?: 'user' | 'unproven' | 'anyone' | 'public';
  body?: InputShape<object>;
  query?: InputShape<object>;
}

/**
 * Runs the definition with functions that merely record their arguments, so no handler is called.
 */
export function listRoutesOfArea(define: ApiArea): DefinedRoute[] {
  const routes: DefinedRoute[] = [];
  const register =
    (method: DefinedRoute['method']) =>
    (path: string, ...[options]: unknown[]) => {
      // The argument after the path may be the options or already the handler. A function is not
      // an object here and adds nothing.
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
