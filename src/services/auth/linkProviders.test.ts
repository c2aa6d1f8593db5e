/*
 * Tests adding a password or social account to an account, and unlinking a social account, against
 * a fake server whose requests are answered by hand. The linking tests replace the account methods
 * and collect the messages in `told`, while the unlinking tests run the linked accounts service
 * and count token refreshes. The Redux store is shared, so Ada is made the current user before
 * each test.
 */
import { setCurrentUser } from '@/redux/authSlice';
import { store } from '@/redux/store';
import { createFakeChatServer, flushPromises } from '@/services/chat/fakeChatServer';
import { createLinkedAccountsService } from './linkedAccounts';
import { createSignInMethodLinker } from './linkProviders';
import { SignInRequiredError } from './signInMethods';
import { createStepUpAuthentication, StepUpCancelled } from './stepUp';

// The imported services read these modules when they load. Empty objects are enough, because the
// tests pass in their own client and identity.
jest.mock('@/config/firebase', () => ({ auth: {} }));
jest.mock('@/helpers/net/api', () => ({ api: {} }));

const ada = { _id: 'a', uid: 'a', username: 'ada', email: 'ada@example.com' };
/**
 * A request that got no response: unlike a refusal by the server, it has no `status`.
 */
const LOST = { code: 'ERR_NETWORK', message: 'Network Error' };
const app = () => store.getState().app;

beforeEach(() => store.dispatch(setCurrentUser(ada)));

/**
 * The second factor is always cancelled here. Requests that don't need one still go through, with
 * null as their step-up token.
 */
const withStepUp = createStepUpAuthentication({
  askSecondFactor: () => Promise.reject(new StepUpCancelled()),
} as Parameters<typeof createStepUpAuthentication>[0]);

describe('adding a sign-in method', () => {
  function setUp(linkEmail: () => Promise<void> = async () => {}) {
    const server = createFakeChatServer();
    const told: string[] = [];
    const account = { completeLink: jest.fn(async () => {}), linkEmail: jest.fn(linkEmail) };
    // Records a message without a severity as 'success', so `told` shows both the kind and the
    // text.
    const say = ((message: string, severity = 'success') => told.push(`${severity}: ${message}`)) as never;
    return { server, told, account, links: createSignInMethodLinker({ api: server.client, account, say, withStepUp }) };
  }

  test('password is sent only once when it is submitted twice', async () => {
    // Replaced by the promise's resolve function when linkEmail is called, which keeps the first
    // request open while the second is submitted.
    let answer = () => {};
    const { links, account, told } = setUp(() => new Promise(resolve => (answer = resolve)));
    const first = links.linkEmail('open sesame');
    expect([await links.linkEmail('open sesame'), links.isLinkingEmail()]).toEqual([false, true]);
    answer();
    expect([await first, links.isLinkingEmail()]).toEqual([true, false]);
    // One request and one message, although the password was submitted twice.
    expect([account.linkEmail.mock.calls, told.length]).toEqual([
      [[ada.email, { password: 'open sesame', stepUpToken: null }]],
      1,
    ]);
  });

  // SignInRequiredError still counts as success, because the password has been saved; the user
  // sees a warning instead of an error.
  test.each([
    ['rejected by the server', { status: 400, message: 'Too short' }, false, 'error: Too short'],
    ['saved but requires a new sign-in', new SignInRequiredError('lost'), true, expect.stringMatching(/^warning: /)],
  ])('new password that is %s shows a matching message', async (_, error, isSet, said) => {
    const { links, told } = setUp(() => Promise.reject(error));
    expect([await links.linkEmail('open sesame'), told]).toEqual([isSet, [said]]);
    expect(links.isLinkingEmail()).toBe(false);
  });

  // `isKnown` is the expected result of requireUser. Neither user has an email address, so the
  // other two calls return false in both cases.
  test.each([
    [null, false, 'authModalVisible'],
    [{ ...ada, email: undefined }, true, 'bindAccountModalVisible'],
  ] as const)(
    'user without an account or email address sees the matching dialog before anything is sent',
    async (user, isKnown, dialog) => {
      store.dispatch(setCurrentUser(user));
      const { links, account } = setUp();
      expect([links.requireUser(), links.requireAddress(), await links.linkEmail('x')]).toEqual([
        isKnown,
        false,
        false,
      ]);
      expect([Boolean(app()[dialog]), account.linkEmail.mock.calls]).toEqual([true, []]);
    },
  );

  test('message for a social account already in use lists its owner’s sign-in methods without duplicates', async () => {
    const { server, told, links } = setUp();
    const code = 'auth/account-exists-with-different-credential';
    // Not awaited, because it stays pending until the fake server answers below. The address has
    // to arrive encoded, with + as %2B and @ as %40.
    void links.social.onError('facebook', { code, customData: { email: 'bo+1@example.com' } });
    server
      .waiting('GET', 'auth/providers/bo%2B1%40example.com')
      .answer({ providers: ['custom', 'google.com', 'custom'] });
    await flushPromises();
    // Without an address in the error there is nothing to look up, so a general hint is shown.
    void links.social.onError('facebook', { code });
    expect(told).toEqual([
      expect.stringContaining('Email/Password, Google'),
      expect.stringContaining('may have signed in with another provider'),
    ]);
  });
});

describe('unlinking a social account', () => {
  // Unlinks Google from an account that also has a password. `error` makes the unlink request
  // fail, and `found` lists the providers in the profile loaded afterwards; without `found`,
  // loading the profile fails too. Returns the outcome and the number of token refreshes.
  async function unlink(error?: object, found?: string[]) {
    const linked = (ids: string[]) => ({
      ...ada,
      providers: ids.map(providerId => ({ providerId, email: ada.email })),
    });
    store.dispatch(setCurrentUser(linked(['google.com', 'custom'])));
    const server = createFakeChatServer();
    const identity = { reload: jest.fn(async () => {}), getIdToken: jest.fn(async () => {}) };
    const accounts = createLinkedAccountsService({ api: server.client, identity: () => identity });
    const done = accounts.unlink('google', withStepUp).then(
      () => 'unlinked',
      reason => reason.message,
    );
    const call = server.waiting('POST', 'auth/unlink');
    if (error) call.refuse(error);
    else call.answer(null);
    await flushPromises();
    // Answers the profile request that follows a failed unlink.
    for (const { answer, refuse } of server.requests.splice(0)) {
      if (found) answer(linked(found));
      else refuse(LOST);
    }
    return [await done, identity.getIdToken.mock.calls.length];
  }

  // After a failed request the profile decides: if 'google.com' is gone, the unlink counts as
  // done. If it is still listed or the profile can't be loaded, the original error is reported. A
  // cancelled step-up is reported without looking at the profile.
  test.each<[string, object | undefined, string[] | undefined, string]>([
    ['succeeds', undefined, undefined, 'unlinked'],
    ['succeeds but its response is lost', LOST, ['custom'], 'unlinked'],
    [
      'is rejected because the account is already unlinked',
      { status: 400, message: 'This is not linked.' },
      ['custom'],
      'unlinked',
    ],
    ['is lost before it reaches the server', LOST, ['google.com', 'custom'], 'Network Error'],
    ['is lost and the profile can’t be loaded', LOST, undefined, 'Network Error'],
    [
      'is rejected by the server',
      { status: 400, message: 'One way has to stay.' },
      ['google.com'],
      'One way has to stay.',
    ],
    ['needs a second factor and the user cancels', { data: 'STEP_UP_REQUIRED' }, undefined, 'step-up cancelled'],
  ])('actual result is reported when the request %s', async (_, error, found, result) => {
    // The ID token is refreshed once after an unlink that took effect, and not at all otherwise.
    expect(await unlink(error, found)).toEqual([result, result === 'unlinked' ? 1 : 0]);
  });
});
