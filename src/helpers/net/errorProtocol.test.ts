import { createRefusedRequestHandler, type IdentityUser, type RefusedRequestHandlerOptions } from './errorProtocol';
import { createCanceledError, createConnectionError, type HttpResponse, type PreparedRequest } from './transport';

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
  current?: IdentityUser | null;
  gates?: 'pass' | 'refuse' | 'none';
  replay?: HttpResponse | Error;
  aborted?: boolean;
}

async function runRefusedRequest({ status = 403, body, user = null, gates = 'pass', replay, aborted, ...rest }: Case) {
  const current = 'current' in rest ? rest.current : user;
  const seen: string[] = [];
  const sent: PreparedRequest[] = [];
  const gate = (name: string) =>
    gates === 'none'
      ? null
      : async () => {
          seen.push(name);
          if (gates === 'refuse') throw new Error(`${name} dismissed`);
        };
  const tools: RefusedRequestHandlerOptions = {
    gates: { human: gate('human'), age: gate('age'), branch: gate('branch') },
    send: async request => {
      sent.push(request);
      if (!replay || replay instanceof Error) throw replay ?? new Error('nothing to replay');
      return replay;
    },
    currentUser: () => current ?? null,
    endSignIn: async () => void seen.push('signed out'),
    requireSecondFactor: () => seen.push('second factor'),
    showMessage: text => seen.push(`alert: ${text}`),
  };
  const signal = { aborted: aborted ?? false } as AbortSignal;
  const headers = { Authorization: 'old', 'X-Device-Id': 'device' };
  const request = { method: 'POST', url: '/api/chats', headers, body: '{}', signal };
  const outcome = await createRefusedRequestHandler(tools)({ request, reply: { status, body }, user }).then(
    value => ({ resolved: value }),
    error => ({ rejected: error }),
  );
  for (const one of sent) expect(one).toEqual({ ...request, headers: { ...headers, ...one.headers } });
  return { ...outcome, seen, tokens: sent.map(one => one.headers.Authorization) };
}

const goodbye = ['signed out', 'alert: You have been signed out. Please sign in again.'];
const lost = expect.objectContaining({ code: 'ERR_NETWORK' });
const ok: HttpResponse = { status: 200, body: { data: 'done' } };
const age = { data: 'UK_AGE_VERIFICATION_REQUIRED' };
const human = { data: 'TURNSTILE_CHALLENGE_REQUIRED' };
const banned = { data: 'ACCOUNT_BANNED', message: 'You are banned.' };
const expired = { data: 'EXPIRED' };
const elsewhere = { data: 'OTHER_BRANCH' };
const broken = { errorCode: 'auth/argument-error' };

const resolved = { resolved: ok.body };

it.each<[string, Case, object]>([
  [
    'the age gate, then the user’s current token',
    { body: age, user: ada, replay: ok },
    { ...resolved, seen: ['age'], tokens: ['ada-current'] },
  ],
  [
    'the age gate whatever the status',
    { status: 401, body: age, user: ada, replay: ok },
    { ...resolved, seen: ['age'] },
  ],
  [
    'the human check with the headers as they were',
    { body: human, user: ada, replay: ok },
    { ...resolved, seen: ['human'], tokens: ['old'] },
  ],
  ['a gate that the user dismissed', { body: human, gates: 'refuse' }, { rejected: human, tokens: [] }],
  ['a gate that nobody answers', { body: age, gates: 'none' }, { rejected: age, seen: [], tokens: [] }],
  [
    'a second gate behind the first',
    { body: human, replay: { status: 403, body: age } },
    { rejected: human, seen: ['human'] },
  ],
  ['a branch that the player opens again', { body: elsewhere, replay: ok }, { ...resolved, seen: ['branch'] }],
  ['a branch that the player leaves', { body: elsewhere, gates: 'refuse' }, { rejected: elsewhere, tokens: [] }],
  [
    'what the server says in the branch that was opened again',
    { body: elsewhere, replay: { status: 402, body: { data: 'POOR' } } },
    { rejected: { status: 402, data: 'POOR' } },
  ],
  ['a ban', { body: banned, user: ada }, { rejected: banned, seen: ['signed out', 'alert: You are banned.'] }],
  [
    'a ban of the user before this one',
    { body: banned, user: ada, current: userNamed('eve') },
    { seen: ['alert: You are banned.'] },
  ],
  [
    'a missing second factor',
    { status: 401, body: { data: 'MFA_REQUIRED' }, user: ada },
    { seen: ['second factor'], tokens: [] },
  ],
  ['the same code with another status', { status: 403, body: { data: 'MFA_REQUIRED' }, user: ada }, { seen: [] }],
  [
    'a refused token, renewed',
    { status: 401, body: expired, user: ada, replay: ok },
    { ...resolved, seen: [], tokens: ['ada-renewed'] },
  ],
  [
    'a refused request of a user signed in since',
    { status: 401, body: expired, current: ada, replay: ok },
    { ...resolved, tokens: ['ada-renewed'] },
  ],
  [
    'a renewed token that is refused too',
    { status: 401, body: expired, user: ada, replay: { status: 401, body: expired } },
    { rejected: expired, seen: goodbye },
  ],
  [
    'a server that stumbles after the renewal',
    { status: 401, body: expired, user: ada, replay: { status: 503, body: undefined } },
    { rejected: { status: 503 }, seen: [] },
  ],
  [
    'what the server wants of somebody whose token was renewed',
    { status: 401, body: expired, user: ada, replay: { status: 401, body: { data: 'MFA_REQUIRED' } } },
    { rejected: { data: 'MFA_REQUIRED' }, seen: ['second factor'] },
  ],
  [
    'an identity service that stumbles',
    { status: 401, body: expired, user: userNamed('ada', { code: 'auth/internal-error' }) },
    { rejected: lost, seen: [] },
  ],
  [
    'a token that cannot be renewed',
    { status: 401, body: expired, user: userNamed('ada', { code: 'auth/user-token-expired' }) },
    { rejected: expired, seen: goodbye },
  ],
  [
    'a lost connection while renewing',
    { status: 401, body: expired, user: userNamed('ada', offline) },
    { rejected: lost, seen: [] },
  ],
  [
    'a lost connection while replaying',
    { status: 401, body: expired, user: ada, replay: createConnectionError() },
    { rejected: lost, seen: [] },
  ],
  [
    'a caller who gave up while replaying',
    { status: 401, body: expired, user: ada, replay: createCanceledError(), aborted: true },
    { rejected: expect.objectContaining({ name: 'CanceledError' }), seen: [] },
  ],
  ['a refusal without any user', { status: 401, body: expired }, { rejected: expired, seen: [], tokens: [] }],
  ['a broken token', { status: 400, body: broken, user: ada }, { rejected: broken, seen: goodbye }],
  ['an answer without a body', { status: 502 }, { rejected: { status: 502 }, seen: [] }],
  [
    'a code for the caller',
    { body: { data: 'STEP_UP_REQUIRED' }, user: ada },
    { rejected: { data: 'STEP_UP_REQUIRED' }, seen: [], tokens: [] },
  ],
])('handles a refused request: %s', async (_name, given, expected) => {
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
  const meetBan = (user: IdentityUser | null) =>
    answer({ request, reply: { status: 403, body: banned }, user }).catch(() => {});
  await Promise.all([meetBan(ada), meetBan(ada), meetBan(ada)]);
  await meetBan(ada);
  await meetBan(null);
  expect(told).toEqual(['You are banned.']);
  await meetBan(userNamed('ada'));
  expect(told).toHaveLength(2);
});
