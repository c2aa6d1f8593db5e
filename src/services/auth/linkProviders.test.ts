import { setCurrentUser } from '@/redux/authSlice';
import { store } from '@/redux/store';
import { createFakeServer, settle } from '@/services/chat/fakeServer';
import { createLinkedAccounts } from './linkedAccounts';
import { createLinkProviders } from './linkProviders';
import { createStepUp, StepUpCancelled } from './stepUp';
import { NotSignedIn } from './waysIn';

jest.mock('@/config/firebase', () => ({ auth: {} }));
jest.mock('@/helpers/net/api', () => ({ api: {} }));

const ada = { _id: 'a', uid: 'a', username: 'ada', email: 'ada@example.com' };
const LOST = { code: 'ERR_NETWORK', message: 'Network Error' };
const app = () => store.getState().app;

beforeEach(() => store.dispatch(setCurrentUser(ada)));

describe('adding a way to sign in', () => {
  function setUp(linkEmail: () => Promise<void> = async () => {}) {
    const server = createFakeServer();
    const told: string[] = [];
    const account = { completeLink: jest.fn(async () => {}), linkEmail: jest.fn(linkEmail) };
    const say = ((message: string, severity = 'success') => told.push(`${severity}: ${message}`)) as never;
    return { server, told, account, links: createLinkProviders({ api: server.client, account, say }) };
  }

  test('a password is sent once, however often it is pressed', async () => {
    let answer = () => {};
    const { links, account, told } = setUp(() => new Promise(resolve => (answer = resolve)));
    const first = links.linkEmail('open sesame');
    expect([await links.linkEmail('open sesame'), links.isLinkingEmail()]).toEqual([false, true]);
    answer();
    expect([await first, links.isLinkingEmail()]).toEqual([true, false]);
    expect([account.linkEmail.mock.calls, told.length]).toEqual([[[ada.email, { password: 'open sesame' }]], 1]);
  });

  test.each([
    ['refused', { status: 400, message: 'Too short' }, false, 'error: Too short'],
    ['taken, but opens no session here', new NotSignedIn('lost'), true, expect.stringMatching(/^warning: /)],
  ])('a password that is %s says so', async (_, error, isSet, said) => {
    const { links, told } = setUp(() => Promise.reject(error));
    expect([await links.linkEmail('open sesame'), told]).toEqual([isSet, [said]]);
    expect(links.isLinkingEmail()).toBe(false);
  });

  test.each([
    [null, false, 'authModalVisible'],
    [{ ...ada, email: undefined }, true, 'bindAccountModalVisible'],
  ] as const)('whoever has no address is led to one before anything is sent', async (user, isKnown, dialog) => {
    store.dispatch(setCurrentUser(user));
    const { links, account } = setUp();
    expect([links.requireUser(), links.requireAddress(), await links.linkEmail('x')]).toEqual([isKnown, false, false]);
    expect([Boolean(app()[dialog]), account.linkEmail.mock.calls]).toEqual([true, []]);
  });

  test('says how the owner of a taken social account signs in, each way once', async () => {
    const { server, told, links } = setUp();
    const code = 'auth/account-exists-with-different-credential';
    void links.social.onError('facebook', { code, customData: { email: 'bo+1@example.com' } });
    server
      .waiting('GET', 'auth/providers/bo%2B1%40example.com')
      .answer({ providers: ['custom', 'google.com', 'custom'] });
    await settle();
    void links.social.onError('facebook', { code });
    expect(told).toEqual([
      expect.stringContaining('Email/Password, Google'),
      expect.stringContaining('may have signed in with another provider'),
    ]);
  });
});

describe('taking a social account off', () => {
  /** Whose identity has Google and a password. `isOffline`: nothing of it can be read anew. */
  function setUp({ isOffline = false } = {}) {
    const server = createFakeServer();
    const known = { providers: ['google.com', 'password'], isUnlinked: false };
    const accounts = createLinkedAccounts({
      api: server.client,
      identity: () => ({
        async reload() {
          if (isOffline) throw LOST;
          if (known.isUnlinked) known.providers = ['password'];
        },
        getIdToken: async () => 'fresh',
        providerData: known.providers.map(providerId => ({ providerId })),
      }),
    });
    const withStepUp = createStepUp({
      askSecondFactor: () => Promise.reject(new StepUpCancelled()),
    } as Parameters<typeof createStepUp>[0]);
    const unlink = async (happened: boolean, error?: object) => {
      const done = accounts.unlink('google', withStepUp).then(
        () => 'unlinked',
        reason => reason.message,
      );
      known.isUnlinked ||= happened;
      const call = server.waiting('POST', 'auth/unlink');
      if (error) call.refuse(error);
      else call.answer(null);
      return done;
    };
    return { unlink, providers: () => known.providers.length };
  }

  beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => {}));
  afterEach(() => jest.restoreAllMocks());

  test.each<[string, boolean, object | undefined, string, number]>([
    ['is done', true, undefined, 'unlinked', 1],
    ['is done, and its answer lost', true, LOST, 'unlinked', 1],
    ['was done before', true, { status: 400, message: 'This is not linked.' }, 'unlinked', 1],
    ['never arrived', false, LOST, 'Network Error', 2],
    ['is refused', false, { status: 400, message: 'One way has to stay.' }, 'One way has to stay.', 2],
    ['is given up at the proof', false, { data: 'STEP_UP_REQUIRED' }, 'step-up cancelled', 2],
  ])('tells the truth when it %s', async (_, happened, error, result, left) => {
    const { unlink, providers } = setUp();
    expect([await unlink(happened, error), providers()]).toEqual([result, left]);
  });

  test('promises nothing that cannot be looked up', async () => {
    const { unlink } = setUp({ isOffline: true });
    expect(await unlink(true, LOST)).toBe('Network Error');
  });
});
