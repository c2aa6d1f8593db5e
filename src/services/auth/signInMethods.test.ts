/*
 * Runs the sign-in methods against fake services that write their calls into one list, so a test
 * can check what was sent and in which order. Each setUp call builds a fresh list and fresh
 * methods, which matters because the methods remember addresses whose response was lost. Refusals
 * are queued per path and used up one request at a time; after that the path answers normally.
 */
import { createSignInMethods, type SignInMethods } from './signInMethods';

// Jest hoists this above the import, so modules loaded with signInMethods get an empty api instead
// of the real client.
jest.mock('@/helpers/net/api', () => ({ api: {} }));

const session = { sessionId: 's1', jwt: 'j1', expiresAt: '2030-01-01T00:00:00Z' };
/**
 * Only the distance between the two times counts, so the account is created at the epoch. An apart
 * of 4 gives a last sign-in at 00:00:04.
 */
const seconds = (apart: number) => ({
  creationTime: new Date(0).toUTCString(),
  lastSignInTime: new Date(apart * 1000).toUTCString(),
});

function setUp({
  keepsSession = true,
  isAnonymous = false,
  apart = 60,
  linkFails = '',
  refusals = {} as Record<string, object[]>,
} = {}) {
  const calls: unknown[][] = [];
  const note =
    (name: string) =>
    async (...args: unknown[]) => {
      calls.push([name, ...args]);
    };
  // Refreshing the token and reloading are not recorded, so they never appear in calls.
  const user = { isAnonymous, metadata: seconds(apart), getIdToken: async () => 'fresh', reload: async () => {} };
  const answers: Record<string, unknown> = {
    'auth/login': { token: 't1', user: 'ada', session },
    'auth/register': { token: 't2', user: { username: 'bo' }, session },
    'auth/linkEmail': { token: 't3', session },
    'auth/token': { session },
  };
  const ways = createSignInMethods({
    api: {
      post: async (path: string, body?: unknown) => {
        calls.push([path, body]);
        // Takes the next queued refusal, or undefined once none is left. It is thrown as is, which
        // lets tests compare it by identity with toBe.
        const refusal = refusals[path]?.shift();
        if (refusal) throw refusal;
        return { data: answers[path] } as never;
      },
      // Records the path without the body, so the proof sent with auth/providers is not checked
      // here.
      put: async (path: string) => {
        calls.push([path]);
        const refusal = refusals[path]?.shift();
        if (refusal) throw refusal;
        return {} as never;
      },
    },
    identity: {
      currentUser: () => user,
      signInWithToken: note('signIn'),
      openProvider: async () => {
        // linkWith decides by this code whether the failure can be ignored.
        if (linkFails) throw Object.assign(new Error('no'), { code: linkFails });
        return user;
      },
    },
    device: { keepsSession, getId: async () => 'phone', saveSession: note('save') },
    report: { login: note('login event'), signUp: note('sign-up event') },
  });
  return { ways, calls };
}

const bo = { email: 'bo@example.com', password: 'open sesame', code: '1' };

describe('sign-in methods', () => {
  it('sends usernames in lower case and passwords unchanged, and saves a session only on phones', async () => {
    const typed = { usernameOrEmail: 'Ada@Example.COM', password: ' Pass ' };
    const phone = setUp();
    expect(await phone.ways.completeLogin(await phone.ways.login(typed))).toBe('ada');
    // Comparing the whole list also fixes the order: the session is saved before the sign-in, and
    // the event is reported last.
    expect(phone.calls).toEqual([
      ['auth/login', { usernameOrEmail: 'ada@example.com', password: ' Pass ', deviceId: 'phone' }],
      ['save', 's1', 'j1', session.expiresAt],
      ['signIn', 't1'],
      ['login event', 'email'],
    ]);
    const browser = setUp({ keepsSession: false });
    await browser.ways.completeLogin(await browser.ways.login(typed));
    // The answer still contains a session, but without keepsSession it is ignored and no device id
    // is sent.
    expect(browser.calls).toEqual([
      ['auth/login', { usernameOrEmail: 'ada@example.com', password: ' Pass ' }],
      ['signIn', 't1'],
      ['login event', 'email'],
    ]);
  });

  it.each<[string, (ways: SignInMethods) => Promise<unknown>]>([
    ['auth/register', ways => ways.register({ username: 'bo', ...bo })],
    ['auth/linkEmail', ways => ways.linkEmail(bo.email, bo)],
    ['auth/resetPassword', ways => ways.resetPassword(bo)],
  ])('signs in with the new password when %s is retried after a lost response', async (path, set) => {
    const refused = { status: 400, message: 'This was done before.' };
    const lost = { code: 'ERR_NETWORK' };
    // Three attempts with one address. The first refusal is simply passed on, the lost response
    // makes setPassword remember the address, and the second refusal then leads to a login with
    // the new password.
    const { ways, calls } = setUp({ refusals: { [path]: [refused, lost, refused] } });
    await expect(set(ways)).rejects.toBe(refused);
    await expect(set(ways)).rejects.toBe(lost);
    // Neither a refusal alone nor a lost response alone may cause a login attempt.
    expect(calls).not.toContainEqual(['auth/login', expect.anything()]);
    await set(ways);
    expect(calls).toContainEqual(['auth/login', expect.objectContaining({ password: bo.password })]);
  });

  // These rows pin the limit from both sides: isNew uses a strict comparison, so 4 seconds must
  // lie below the threshold and 5 must not.
  it.each([
    [4, 'sign-up event'],
    [5, 'login event'],
  ])('reports a social sign-in %s seconds after the account was created as a %s', async (apart, event) => {
    const { ways, calls } = setUp({ apart });
    await ways.signInWith('google');
    // The event comes before the session request, so it is reported even if that request fails.
    expect(calls[0]).toEqual([event, 'google']);
    expect(calls.at(-1)?.[0]).toBe('save');
  });

  it('links a provider to a guest account, and accepts a provider that is already linked', async () => {
    // The first auth/providers request gets no response. Unless it is repeated, completeLink
    // rejects and the sign-up event is missing.
    const guest = setUp({ isAnonymous: true, refusals: { 'auth/providers': [{ code: 'ERR_NETWORK' }] } });
    expect(await guest.ways.linkWith('google')).toBe(true);
    await guest.ways.completeLink('google', true, action => action(null, {}));
    expect(guest.calls.slice(-2)).toEqual([['auth/providers'], ['sign-up event', 'google']]);
    // False here means that the user was not a guest, not that linking failed.
    expect(await setUp({ linkFails: 'auth/provider-already-linked' }).ways.linkWith('google')).toBe(false);
    // Any code other than the one for an already linked provider is rethrown.
    await expect(setUp({ linkFails: 'auth/credential-already-in-use' }).ways.linkWith('google')).rejects.toThrow();
  });
});
