/*
 * Runs the handler for refused requests against fakes that record what it does. Each table row
 * describes a refusal and the world around it; `runRefusedRequest` turns this into tools, calls a
 * new handler and returns the outcome, the side effects in order and the tokens of repeated
 * requests. The last test keeps one handler for several calls, because the memory of who has been
 * informed lives in the handler.
 */
import { createRefusedRequestHandler, type IdentityUser, type RefusedRequestHandlerOptions } from './errorProtocol';
import { createCanceledError, createConnectionError, type HttpResponse, type PreparedRequest } from './transport';

/**
 * The token tells how it was obtained: `ada-current` without a forced refresh, `ada-renewed` with
 * one. A `failure` is thrown only on a forced refresh.
 */
const userNamed = (uid: string, failure?: unknown): IdentityUser => ({
  uid,
  getIdToken: async force => {
    if (force && failure) throw failure;
    return force ? `${uid}-renewed` : `${uid}-current`;
  },
});
const ada = userNamed('ada');
const offline = { code: 'auth/network-request-failed' };

interface Case {
  status?: number;
  body?: unknown;
  user?: IdentityUser | null;
  /**
   * If left out, the user who sent the request is still signed in. Set it to simulate a sign-in or
   * a change of user in the meantime.
   */
  current?: IdentityUser | null;
  /**
   * With "none" the gates are null, as if no check could be shown; with "refuse" they open and
   * then reject.
   */
  gates?: 'pass' | 'refuse' | 'none';
  /**
   * A response is returned by the repeated request, an error is thrown by it.
   */
  replay?: HttpResponse | Error;
  aborted?: boolean;
}

async function runRefusedRequest({ status = 403, body, user = null, gates = 'pass', replay, aborted, ...rest }: Case) {
  // Tests for the key, not the value, so that a case could also pass null for "signed out by now".
  const current = 'current' in rest ? rest.current : user;
  const seen: string[] = [];
  const sent: PreparedRequest[] = [];
  const gate = (name: string) =>
    gates === 'none'
      ? null
      : async () => {
          // Recorded before the refusal, so a dismissed check still appears in `seen`.
          seen.push(name);
          if (gates === 'refuse') throw new Error(`${name} dismissed`);
        };
  const tools: RefusedRequestHandlerOptions = {
    gates: { human: gate('human'), age: gate('age'), branch: gate('branch') },
    send: async request => {
      // Recorded before anything is thrown. The handler may turn the error for a missing `replay`
      // into the refusal, so an unwanted repeat is noticed by `tokens: []` rather than by the
      // outcome.
      sent.push(request);
      if (!replay || replay instanceof Error) throw replay ?? new Error('nothing to replay');
      return replay;
    },
    currentUser: () => current ?? null,
    endSignIn: async () => void seen.push('signed out'),
    requireSecondFactor: () => seen.push('second factor'),
    showMessage: text => seen.push(`alert: ${text}`),
  };
  // The handler reads only `aborted`, so a plain object is enough.
  const signal = { aborted: aborted ?? false } as AbortSignal;
  const headers = { Authorization: 'old', 'X-Device-Id': 'device' };
  // The method matters: for a GET, the handler rejects `OTHER_BRANCH` without asking the player.
  const request = { method: 'POST', url: '/api/chats', headers, body: '{}', signal };
  // Both endings become a value under different keys, so a case that expects `rejected` fails if
  // the call resolves.
  const outcome = await createRefusedRequestHandler(tools)({ request, reply: { status, body }, user }).then(
    value => ({ resolved: value }),
    error => ({ rejected: error }),
  );
  // A repeat may change or add header values, but it must keep every original header, such as
  // `X-Device-Id`, and leave the method, URL, body and signal as they were.
  for (const one of sent) expect(one).toEqual({ ...request, headers: { ...headers, ...one.headers } });
  // One entry per repeat: "old" means that the original token was sent again, and an empty list
  // that nothing was repeated.
  return { ...outcome, seen, tokens: sent.map(one => one.headers.Authorization) };
}

/**
 * The order counts: the sign-out is finished before the message appears.
 */
const goodbye = ['signed out', 'alert: You have been signed out. Please sign in again.'];
const lost = expect.objectContaining({ code: 'ERR_NETWORK' });
const ok: HttpResponse = { status: 200, body: { data: 'done' } };
const age = { data: 'UK_AGE_VERIFICATION_REQUIRED' };
const human = { data: 'TURNSTILE_CHALLENGE_REQUIRED' };
const banned = { data: 'ACCOUNT_BANNED', message: 'You are banned.' };
const expired = { data: 'EXPIRED' };
const elsewhere = { data: 'OTHER_BRANCH' };
/**
 * The code is in `errorCode` instead of `data`, so it matches no case of the handler's switch and
 * is checked only at its end.
 */
const broken = { errorCode: 'auth/argument-error' };

/**
 * The handler resolves with the body alone, without the status.
 */
const resolved = { resolved: ok.body };

// With status 401 and `EXPIRED`, no listed code matches, so the token is renewed and the request
// is sent with `ada-renewed`; a second 401 ends the sign-in. After a human or age check, a failed
// repeat rejects with the first refusal, but after a token renewal or a branch switch with the
// error of the repeat.
it.each<[string, Case, object]>([
  [
    'repeats it with the user’s current token after the age check',
    { body: age, user: ada, replay: ok },
    { ...resolved, seen: ['age'], tokens: ['ada-current'] },
  ],
  [
    'shows the age check for status 401 too',
    { status: 401, body: age, user: ada, replay: ok },
    { ...resolved, seen: ['age'] },
  ],
  [
    'repeats it with the same headers after the human check',
    { body: human, user: ada, replay: ok },
    { ...resolved, seen: ['human'], tokens: ['old'] },
  ],
  ['rejects it if the user dismisses the check', { body: human, gates: 'refuse' }, { rejected: human, tokens: [] }],
  ['rejects it if no check can be shown', { body: age, gates: 'none' }, { rejected: age, seen: [], tokens: [] }],
  [
    'rejects it if a second check is required after the first',
    { body: human, replay: { status: 403, body: age } },
    { rejected: human, seen: ['human'] },
  ],
  [
    'repeats it after the player switches back to its branch',
    { body: elsewhere, replay: ok },
    { ...resolved, seen: ['branch'] },
  ],
  [
    'rejects it if the player does not switch back to its branch',
    { body: elsewhere, gates: 'refuse' },
    { rejected: elsewhere, tokens: [] },
  ],
  [
    'rejects with the new error if the repeat in its branch fails too',
    { body: elsewhere, replay: { status: 402, body: { data: 'POOR' } } },
    { rejected: { status: 402, data: 'POOR' } },
  ],
  [
    'signs out a banned user and shows the reason',
    { body: banned, user: ada },
    { rejected: banned, seen: ['signed out', 'alert: You are banned.'] },
  ],
  [
    'does not sign out the next user after a ban of the previous one',
    { body: banned, user: ada, current: userNamed('eve') },
    { seen: ['alert: You are banned.'] },
  ],
  [
    'asks for a missing second factor',
    { status: 401, body: { data: 'MFA_REQUIRED' }, user: ada },
    { seen: ['second factor'], tokens: [] },
  ],
  [
    'does not ask for a second factor for status 403',
    { status: 403, body: { data: 'MFA_REQUIRED' }, user: ada },
    { seen: [] },
  ],
  [
    'renews the refused token and repeats the request',
    { status: 401, body: expired, user: ada, replay: ok },
    { ...resolved, seen: [], tokens: ['ada-renewed'] },
  ],
  [
    'repeats a request sent before sign-in with the user’s token',
    { status: 401, body: expired, current: ada, replay: ok },
    { ...resolved, tokens: ['ada-renewed'] },
  ],
  [
    'signs the user out if the renewed token is refused too',
    { status: 401, body: expired, user: ada, replay: { status: 401, body: expired } },
    { rejected: expired, seen: goodbye },
  ],
  [
    'does not sign the user out if the repeated request fails with 503',
    { status: 401, body: expired, user: ada, replay: { status: 503, body: undefined } },
    { rejected: { status: 503 }, seen: [] },
  ],
  [
    'asks for a missing second factor after renewing the token',
    { status: 401, body: expired, user: ada, replay: { status: 401, body: { data: 'MFA_REQUIRED' } } },
    { rejected: { data: 'MFA_REQUIRED' }, seen: ['second factor'] },
  ],
  [
    'reports a connection error if the identity service fails',
    { status: 401, body: expired, user: userNamed('ada', { code: 'auth/internal-error' }) },
    { rejected: lost, seen: [] },
  ],
  [
    'signs the user out if the token cannot be renewed',
    { status: 401, body: expired, user: userNamed('ada', { code: 'auth/user-token-expired' }) },
    { rejected: expired, seen: goodbye },
  ],
  [
    'reports a connection error if offline while renewing the token',
    { status: 401, body: expired, user: userNamed('ada', offline) },
    { rejected: lost, seen: [] },
  ],
  [
    'reports a connection error if offline while repeating the request',
    { status: 401, body: expired, user: ada, replay: createConnectionError() },
    { rejected: lost, seen: [] },
  ],
  [
    'reports a cancellation if the caller aborts the repeated request',
    { status: 401, body: expired, user: ada, replay: createCanceledError(), aborted: true },
    { rejected: expect.objectContaining({ name: 'CanceledError' }), seen: [] },
  ],
  ['rejects it if no user is signed in', { status: 401, body: expired }, { rejected: expired, seen: [], tokens: [] }],
  [
    'signs the user out if the token is invalid',
    { status: 400, body: broken, user: ada },
    { rejected: broken, seen: goodbye },
  ],
  ['rejects with the status of a response without a body', { status: 502 }, { rejected: { status: 502 }, seen: [] }],
  [
    'leaves other error codes to the caller',
    { body: { data: 'STEP_UP_REQUIRED' }, user: ada },
    { rejected: { data: 'STEP_UP_REQUIRED' }, seen: [], tokens: [] },
  ],
])('handles a refused request: %s', async (_name, given, expected) => {
  // Fields that a case leaves out aren't compared, but arrays must match in full, so `seen: []`
  // proves that there was no message, check or sign-out.
  expect(await runRefusedRequest(given)).toMatchObject(expected);
});

it('shows the ban message only once when several requests are refused', async () => {
  const told: string[] = [];
  const answer = createRefusedRequestHandler({
    gates: { human: null, age: null },
    send: async () => ok,
    currentUser: () => null,
    endSignIn: async () => {},
    requireSecondFactor: () => {},
    showMessage: text => told.push(text),
  });
  const request = { method: 'GET', url: '/api/chats', headers: {} };
  // Swallows the refusal, which is thrown for each ban, so that `Promise.all` waits for all three
  // calls.
  const meetBan = (user: IdentityUser | null) =>
    answer({ request, reply: { status: 403, body: banned }, user }).catch(() => {});
  // The handler marks the user as informed before it first waits, so the second and third call
  // already find the mark.
  await Promise.all([meetBan(ada), meetBan(ada), meetBan(ada)]);
  await meetBan(ada);
  // The first ban also marks null, which covers requests that fail without a user after the
  // sign-out.
  await meetBan(null);
  expect(told).toEqual(['You are banned.']);
  // Users are told apart by object, not by `uid`, so a new object for the same person gets the
  // message again.
  await meetBan(userNamed('ada'));
  expect(told).toHaveLength(2);
});
