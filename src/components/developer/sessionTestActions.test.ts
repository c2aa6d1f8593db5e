/*
 * Tests the session actions with fake tools instead of a real session, server or sign-in. The
 * fakes write each change to steps and each alert to said, so a test can check both what an action
 * did and what it told the user. Single fakes are replaced to play a missing session or a failing
 * server.
 */
import { createSessionTestActions } from './sessionTestActions';

const SESSION = { sessionId: 'session-0123456789', jwt: 'secret-token', expiresAt: '2030-01-01T00:00:00.000Z' };
const TESTER = { username: 'tess', tester: true, adminLevel: 0 };

function setUp(changes: Partial<Parameters<typeof createSessionTestActions>[0]> = {}) {
  const steps: string[] = [];
  const said: string[] = [];
  const tools = createSessionTestActions({
    getSession: async () => SESSION,
    getDeviceId: async () => 'device-0123456789',
    clearSession: async () => void steps.push('clear session'),
    // Records "expire true" only when the given time is at least one hour in the past.
    expireAt: async time => steps.push(`expire ${Date.now() - Date.parse(time) >= 3_600_000}`),
    verify: async () => ({ user: { username: 'tess' } }),
    identity: { currentUser: { uid: 'u1', email: null }, signOut: async () => void steps.push('sign out') },
    // Keeps the title and the message and drops the buttons.
    alert: (...words) => said.push(words.slice(0, 2).join(': ')),
    ...changes,
  });
  return { tools, steps, said };
}

beforeEach(() => {
  for (const method of ['log', 'error'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

test('each session test action signs out, expires or clears only what it should', async () => {
  const { tools, steps, said } = setUp();
  await tools.simulateKeystoreBug(TESTER);
  // splice(0) returns the steps and empties the list, so the next expectation sees only its own
  // action.
  expect(steps.splice(0)).toEqual(['sign out']);
  await tools.forceSessionExpiry(TESTER);
  expect(steps.splice(0)).toEqual(['expire true']);
  await tools.testSessionVerify();
  expect(steps).toEqual([]);
  // Deleting the server's record requires a valid session.
  await tools.clearEverything(TESTER);
  // Comparing the whole list fixes the order too: the session is cleared before the sign-out.
  expect(steps).toEqual(['clear session', 'sign out']);
  expect(said.map(text => text.split(':')[0])).toEqual([
    '🐛 Keystore Bug Simulated',
    '⏰ Session Expired',
    '✅ Session Valid',
    '✅ Cleared',
  ]);
});

test('shows the stored session without its token', async () => {
  const { tools, said } = setUp();
  await tools.viewSessionInfo(TESTER);
  // The id has 18 characters and the first 16 are shown, so the final "89" is missing.
  expect(said[0]).toContain('Session ID: session-01234567...\n');
  // Level 0 must add nothing after "No", and the tester line must be the last.
  expect(said[0]).toMatch(/Admin: No\nTester: YES$/);
  expect(said[0]).not.toContain(SESSION.jwt);
});

test('reports a missing session and errors from the server', async () => {
  const without = setUp({ getSession: async () => null });
  for (const name of ['simulateKeystoreBug', 'testSessionVerify', 'forceSessionExpiry'] as const) {
    await without.tools[name](TESTER);
  }
  expect(without.steps).toEqual([]);
  // One alert for each of the three actions, and no step: without a session nothing is signed out
  // or expired.
  expect(without.said).toHaveLength(3);

  // Rejects with a plain object, not an Error, so the message must be read without relying on the
  // class.
  const refuse = async () => Promise.reject({ message: 'expired' });
  const refused = setUp({ verify: refuse, expireAt: refuse });
  await refused.tools.testSessionVerify();
  await refused.tools.forceSessionExpiry(TESTER);
  expect(refused.said).toEqual(['❌ Session Verification Failed: Session verify failed: expired', 'Error: expired']);
});
