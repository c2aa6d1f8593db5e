/*
 * Checks what a followed link sends, stores and opens, and what later becomes of a stored referral
 * code. Each test builds its own handler with a fake API but uses the shared AsyncStorage, so the
 * stored code can be read back directly.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { createIncomingLinkHandler } from './incomingLinks';

const HOUR = 3_600_000;
const PENDING = 'pendingReferralCode';

/**
 * The argument sets what the fake server says about the account; posts gives just the paths of the
 * requests, in the order they were sent.
 */
function start({ canAddReferral = true } = {}) {
  const api = {
    get: jest.fn(async () => ({ data: { canAddReferral } }) as never),
    post: jest.fn(async (_path: string, _body?: unknown) => ({ data: null }) as never),
  };
  const openAuth = jest.fn();
  const rememberAttribution = jest.fn(async () => {});
  const onReferred = jest.fn();
  const links = createIncomingLinkHandler({
    api,
    storage: AsyncStorage,
    ignoredReferralCode: 'HOUSE123',
    openAuth,
    rememberAttribution,
    onReferred,
  });
  const posts = () => api.post.mock.calls.map(([path]) => path);
  return { ...links, api, posts, openAuth, rememberAttribution, onReferred };
}

// Storage outlives a single test, and a code left there would count as already captured. The
// console is silenced because failures are logged on purpose.
beforeEach(async () => {
  await AsyncStorage.clear();
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
});

// Each row has the link, the expected requests and the code left in storage. The ignored code is
// not stored, though its click id is still reported; a source alone is not enough for a campaign
// report; and a question mark after # belongs to the fragment, so nothing is read from it.
test.each([
  ['veskara://storylines/1?referralCode=FRIEND01', ['/auth/track-referral'], 'FRIEND01'],
  ['https://veskara.example/?referralCode=HOUSE123&gclid=x#top', ['/auth/track-utm'], null],
  ['https://veskara.example/?utm_source=news', [], null],
  ['https://veskara.example/?utm_campaign=spring%20sale', ['/auth/track-utm'], null],
  ['https://veskara.example/#?referralCode=FRIEND01', [], null],
])('opening the link %s sends requests to %j', async (link, reported, stored) => {
  const { follow, posts } = start();
  await follow(link);
  expect(posts()).toEqual(reported);
  expect(await AsyncStorage.getItem(PENDING)).toBe(stored);
});

// The second time, the stored code stops the request and the remembered link stops the
// attribution.
test('a referral link that is opened twice is reported once', async () => {
  const { follow, posts, rememberAttribution } = start();
  await follow('veskara://?referralCode=FRIEND01');
  await follow('veskara://?referralCode=FRIEND01');
  expect(posts()).toEqual(['/auth/track-referral']);
  expect(rememberAttribution).toHaveBeenCalledTimes(1);
});

// The address arrives percent-encoded, so %2B must come out as a plus sign and not as a space.
test('a link can open the sign-in dialog, unless it asks for an unknown mode', async () => {
  const { follow, openAuth } = start();
  await follow('veskara://?authMode=register&email=ann%2Bnew%40example.com');
  await follow('veskara://?authMode=admin');
  expect(openAuth.mock.calls).toEqual([[{ mode: 'register', email: 'ann+new@example.com' }]]);
});

// The columns are the account's age in hours, the server's settings, the error of the post, the
// expected requests and the code left in storage. A 404 is a final answer and deletes the code,
// while a 503 or a lost connection keeps it for another try.
test.each([
  ['deleted if the server accepts it', 1, {}, null, ['/users/referral'], null],
  ['deleted if the server rejects it', 1, {}, { status: 404, message: 'Unknown code' }, ['/users/referral'], null],
  ['kept if there is no network connection', 1, {}, { code: 'ERR_NETWORK' }, ['/users/referral'], 'FRIEND01'],
  ['kept while the server is unavailable', 1, {}, { status: 503 }, ['/users/referral'], 'FRIEND01'],
  ['kept while the account can’t add a referral', 1, { canAddReferral: false }, null, [], 'FRIEND01'],
  ['deleted without being sent if the account is 25 hours old', 25, {}, null, [], null],
])('a stored referral code is %s', async (_what, age, server, error, posted, stored) => {
  const { submitPendingReferral, api, posts, onReferred } = start(server);
  // Without an error the default mock stays, which accepts the code.
  if (error) api.post.mockRejectedValue(error);
  await AsyncStorage.setItem(PENDING, 'FRIEND01');
  await submitPendingReferral({ createdAt: new Date(Date.now() - age * HOUR).toISOString() });
  expect(posts()).toEqual(posted);
  // The callback is due only if the code was sent and accepted, not if the request was skipped or
  // failed.
  expect(onReferred).toHaveBeenCalledTimes(posted.length && !error ? 1 : 0);
  expect(await AsyncStorage.getItem(PENDING)).toBe(stored);
});
