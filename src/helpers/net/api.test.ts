/*
 * Tests the API clients together with their real headers, error handling, branches and session
 * code; only the platform, Firebase, configuration, secure storage and `fetch` are replaced. The
 * fake `fetch` records requests in `sent` and takes its replies from `answers`, so the replies
 * must be queued in the order in which the requests go out. Both lists and the signed-in user are
 * reset before each test, but module state and the stored items live on through the whole file.
 */
import { Alert } from 'react-native';
import { clearSession, getSession, saveSession } from '../identity/secureStorage';
import { api, globalApi, sendKeepAlive } from './api';
import { addBranchToPath } from './chatBranches';

/**
 * The prefix `mock` is required: Jest moves `jest.mock` calls above the other code and lets their
 * factories use outer variables only with such names.
 */
const mockIdentity: { user: { uid: string; getIdToken: () => Promise<string> } | null; signOuts: number } = {
  user: null,
  signOuts: 0,
};
jest.mock('@/config/firebase', () => ({
  getSignedInUser: async () => mockIdentity.user,
  auth: {
    // A getter, so that each read sees the present user and not the one at the time of mocking.
    get currentUser() {
      return mockIdentity.user;
    },
    signOut: async () => {
      mockIdentity.signOuts++;
      mockIdentity.user = null;
    },
  },
}));
jest.mock('@/config/env', () => ({ __esModule: true, default: { baseUrl: 'https://a', globalUrl: 'https://g' } }));
jest.mock('../device/device', () => ({
  deviceHeaders: { 'X-Device-Platform': 'android' },
  applicationHeaders: { 'User-Agent': 'VESKARA/1.0.0 (android; phone)' },
  versionHeader: {},
  readAndroidId: () => 'android-id',
  canRestoreDeviceSession: true,
}));
// Keeps items in memory, so a saved session can be read back within this file.
jest.mock('../identity/secureItems', () => {
  const items = new Map<string, string>();
  return {
    putSecureItem: async (key: string, value: string) => void items.set(key, value),
    readSecureItem: async (key: string) => items.get(key),
    deleteSecureItem: async (key: string) => void items.delete(key),
  };
});

interface Sent {
  url: string;
  method: string;
  headers: Record<string, string>;
  body?: string;
  signal?: AbortSignal;
}
let sent: Sent[];
/**
 * Replies are used up from the front; when none is left, a request gets status 200 with
 * `{"data":1}`. Status 0 makes `fetch` fail as it does without a connection.
 */
let answers: [status: number, text: string][];

beforeEach(() => {
  sent = [];
  answers = [];
  Object.assign(mockIdentity, { user: null, signOuts: 0 });
  jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  globalThis.fetch = jest.fn(async (url: string, init: Omit<Sent, 'url'>) => {
    // Recorded before the abort check and before a failure, so `sent` also contains requests that
    // get no response.
    sent.push({ url, ...init });
    // Imitates only a signal that is aborted before the call, not an abort during the request.
    if (init.signal?.aborted) throw new Error('aborted');
    const [status, text] = answers.shift() ?? [200, '{"data":1}'];
    if (!status) throw new TypeError('Failed to fetch');
    return { status, text: async () => text };
  }) as unknown as typeof fetch;
});
afterEach(() => jest.restoreAllMocks());

const signIn = () => {
  mockIdentity.user = { uid: 'ada', getIdToken: async () => 'ada-token' };
};

// Has to run before the tests that sign in, because the last token outlives a test and the first
// request here expects none.
it('sends keep-alive requests with the last known token, and without one before the first sign-in', async () => {
  sendKeepAlive('userActivities/feed-events', { seen: 1 });
  signIn();
  await api.get('chats');
  mockIdentity.user = null;
  expect(sendKeepAlive('/userActivities/feed-events', { seen: 2 })).toBe(true);
  // Index 1 is the request for chats, which made the token known. The last request still carries
  // it although the user is gone by then.
  expect([sent[0]!.headers.Authorization, sent[2]!.headers.Authorization]).toEqual([undefined, 'ada-token']);
  expect(sent[2]).toMatchObject({ url: 'https://g/api/userActivities/feed-events', method: 'POST', keepalive: true });
});

it('sends token, device and language headers, and encodes query parameters', async () => {
  signIn();
  await api.post(
    '/chats',
    { title: 'Hi' },
    { params: { tag: ['a', 'b&c'], none: undefined }, headers: { 'X-Own': '1' } },
  );
  await globalApi.get('/chats?page=1', { params: { limit: 0 } });
  expect(sent[0]).toMatchObject({
    url: 'https://a/api/chats?tag[]=a&tag[]=b%26c',
    method: 'POST',
    body: '{"title":"Hi"}',
    headers: {
      'Content-Type': 'application/json',
      'X-Own': '1',
      Authorization: 'ada-token',
      'X-Device-Id': 'android-id',
      'X-Device-Platform': 'android',
      'X-LANGUAGE-CODE': 'en',
      'User-Agent': 'VESKARA/1.0.0 (android; phone)',
    },
  });
  // A limit of 0 is a real value and stays, unlike the undefined `none` above, and `&` continues
  // the query that the path already has.
  expect(sent[1]).toMatchObject({ url: 'https://g/api/chats?page=1&limit=0', method: 'GET', body: undefined });
});

it('adds the open branch only to requests for chats whose server expects it', async () => {
  const chat = (_id: string, branch: string, expects?: string[]): [number, string] => [
    200,
    JSON.stringify({ data: { _id, _chatHistoryId: branch, expects } }),
  ];
  // The first two replies teach the client the open branches, and only chat `c` declares that it
  // expects one. The other three serve the two recaps and the first `put`.
  answers = [chat('c', 'one', ['branch', 'after']), chat('old', 'one'), [200, '{}'], [200, '{}'], [200, '{}']];
  await api.get('chats/c');
  await api.get('chats/old');
  await api.post('chats/c/recap', {});
  await api.post('chats/old/recap', {});
  // A request keeps the branch it started with, even if the page switches to another one.
  const begun = addBranchToPath('chats/c/arcs?size=2', { after: 'm' });
  // Queued behind the reply for `put`, so the following `get` receives it and moves chat `c` to
  // branch `two`.
  answers.push(chat('c', 'two', ['branch']));
  await api.put('chats/c', {});
  await api.get('chats/c');
  await api.post(begun, {});
  await api.delete('chats/c/messages/m', { params: { page: 1 } });
  sendKeepAlive('chats/c', {});
  // The `get` that brings the new branch still goes out with `one`. The path prepared earlier
  // keeps `one` without getting a second branch, and the requests after it use `two`, the
  // keep-alive one included.
  expect(sent.map(({ url }) => url.split('/chats/')[1])).toEqual([
    'c',
    'old',
    'c/recap?branch=one',
    'old/recap',
    'c?branch=one',
    'c?branch=one',
    'c/arcs?size=2&branch=one&after=m',
    'c/messages/m?branch=two&page=1',
    'c?branch=two',
  ]);
});

it('times out a request without a response, unless its caller set a longer timeout', async () => {
  jest.useFakeTimers();
  // This `fetch` never answers and rejects only when its signal aborts, so each recorded end comes
  // from a timeout or from the caller.
  globalThis.fetch = ((_url: string, { signal }: { signal: AbortSignal }) =>
    new Promise((_, reject) => {
      signal.addEventListener('abort', () => reject(new Error('aborted')));
    })) as unknown as typeof fetch;
  const ended: string[] = [];
  const note = (name: string) => (error: { code: string }) => void ended.push(`${name} ${error.code}`);
  const call = new AbortController();
  api.post('chats', {}).catch(note('usual'));
  api.post('chats/1/recap', {}, { timeoutMs: 60_000 }).catch(note('long'));
  api.post('chats/1/messages', {}, { timeoutMs: null }).catch(note('endless'));
  api.get('chats', { signal: call.signal }).catch(note('left'));
  // The asynchronous variant also lets pending promises run, which the requests need between their
  // steps.
  await jest.advanceTimersByTimeAsync(1000);
  call.abort();
  await jest.advanceTimersByTimeAsync(30_000);
  // At 31 seconds the usual limit has passed but the 60 seconds of `long` haven't. Both endings
  // abort the signal, yet only the caller's abort counts as a cancellation.
  expect(ended).toEqual(['left ERR_CANCELED', 'usual ERR_NETWORK']);
  await jest.advanceTimersByTimeAsync(3600_000);
  // Another hour ends `long`, while `endless` with its null timeout is still waiting.
  expect(ended).toEqual(['left ERR_CANCELED', 'usual ERR_NETWORK', 'long ERR_NETWORK']);
  jest.useRealTimers();
});

const noConnection = expect.objectContaining({
  code: 'ERR_NETWORK',
  message: 'There is no connection. Please try again.',
});

// Each row holds the test name, the reply as status and text, and the expected rejection. Status
// 200 isn't enough for success: a body that isn't JSON counts as a connection error.
it.each<[string, [number, string], unknown]>([
  [
    'the status and body of an error response',
    [409, '{"data":{"insufficientBalance":true}}'],
    { status: 409, data: { insufficientBalance: true } },
  ],
  [
    'the status and a readable message for a proxy’s error page',
    [502, '<html>Bad gateway</html>'],
    { status: 502, message: 'The server is busy. Please try again in a moment.' },
  ],
  [
    'a connection error for the login page of a Wi-Fi network',
    [200, '<!DOCTYPE html><p>Sign in to the hotel'],
    noConnection,
  ],
  ['a connection error for plain text instead of JSON', [200, 'It works!'], noConnection],
  ['a connection error if the request fails', [0, ''], noConnection],
])('rejects with %s', async (_name, answer, error) => {
  answers = [answer];
  await expect(api.get('chats')).rejects.toEqual(error);
});

it('rejects an aborted request with a cancellation error', async () => {
  const abort = new AbortController();
  const request = api.get('chats', { signal: abort.signal });
  abort.abort();
  await expect(request).rejects.toMatchObject({ name: 'CanceledError', code: 'ERR_CANCELED', message: 'canceled' });
});

it('signs a banned user out only once, even if the server also refuses to end the session', async () => {
  signIn();
  // The slash in the ID shows that it is encoded in the address, as `s%2F1` below. The session is
  // still valid for a second, so there is something to end.
  await saveSession('s/1', 'jwt', new Date(Date.now() + 1000));
  const ban: [number, string] = [403, '{"data":"ACCOUNT_BANNED","message":"Banned."}'];
  // One refusal answers the request for chats, the other the `DELETE` that follows from it.
  // Treating the second like the first would sign out and alert again.
  answers = [ban, ban];
  await expect(api.get('chats')).rejects.toMatchObject({ data: 'ACCOUNT_BANNED' });
  expect(sent.map(({ method, url }) => `${method} ${url}`)).toEqual([
    'GET https://a/api/chats',
    'DELETE https://a/api/auth/session/s%2F1',
  ]);
  expect([mockIdentity.signOuts, await getSession()]).toEqual([1, null]);
  expect(jest.mocked(Alert.alert).mock.calls).toEqual([['', 'Banned.']]);
  // The local session is gone although the server refused to end it, so clearing again sends
  // nothing.
  await clearSession();
  expect(sent.length).toBe(2);
});
