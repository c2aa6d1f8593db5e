/*
 * Tests how campaign parameters are read from addresses, stored on the device, added to events and
 * sent to the server. The network and analytics are replaced by recorders, and each test starts
 * with empty storage, no user reader and the same time.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { setUserUtmReader } from './userUtm';
import {
  extractUTMParams,
  getStoredUTMParams,
  logConversionWithUTM,
  logPurchaseWithUTM,
  saveUTMToUser,
  storeUTMParams,
} from './utm';

const mockPost = jest.fn();
const mockEvents: unknown[] = [];
// Jest moves this call above the constants and lets the factory use them because their names start
// with "mock". The arrow reads `mockPost` only when called, after it has its value.
jest.mock('@/helpers/net/api', () => ({ api: { post: (...call: unknown[]) => mockPost(...call) } }));
jest.mock('@/config/analytics', () => ({
  analytics: { logEvent: (...event: unknown[]) => mockEvents.push(event) },
}));

beforeEach(async () => {
  // Capture times and account ages below are counted from this moment.
  jest.useFakeTimers({ now: new Date('2026-01-02T00:00:00Z') });
  mockEvents.length = 0;
  mockPost.mockReset().mockResolvedValue({ data: { success: true } });
  setUserUtmReader(() => undefined);
  await AsyncStorage.clear();
});
afterEach(() => jest.useRealTimers());

// `ref` serves as the campaign only if `utm_campaign` is missing; empty and unknown parameters are
// dropped.
it.each([
  ['https://x.example/?utm_source=a&ref=friend&gclid=', { utm_source: 'a', utm_campaign: 'friend' }],
  ['https://x.example/?ref=friend&utm_campaign=b&other=1', { utm_campaign: 'b' }],
  ['veskara://storylines/1?ttclid=9', { ttclid: '9' }],
  ['no address', {}],
  [null, {}],
])('reads the campaign parameters from %s', (address, expected) => {
  expect(extractUTMParams(address)).toEqual(expected);
});

it('keeps the capture time of unchanged campaign parameters, and replaces changed ones entirely', async () => {
  await storeUTMParams({ utm_source: 'a' });
  const first = await getStoredUTMParams();
  jest.setSystemTime(Date.now() + 1000);
  await storeUTMParams({ utm_source: 'a' });
  expect(await getStoredUTMParams()).toEqual(first);
  await storeUTMParams({ gclid: '1' });
  // The old `utm_source` is gone: new parameters aren't merged into stored ones.
  expect(await getStoredUTMParams()).toEqual({ gclid: '1', captured_at: '2026-01-02T00:00:01.000Z' });
});

it('attributes events to the campaign known to the server, otherwise to the one stored on the device', async () => {
  await storeUTMParams({ utm_source: 'device' });
  await logConversionWithUTM('start_chat', { chat_id: '1' });
  setUserUtmReader(() => ({ source: 'server', rdt_cid: '7' }));
  await logConversionWithUTM('login', { utm_source: 'own' });
  // The empty currency becomes USD, and an item without a quantity counts as one: 1 + 2 = 3.
  await logPurchaseWithUTM('4.5', '', [{}, { quantity: 2 }]);
  expect(mockEvents).toEqual([
    ['start_chat', { utm_source: 'device', captured_at: '2026-01-02T00:00:00.000Z', chat_id: '1' }],
    ['login', expect.objectContaining({ utm_source: 'own', rdt_cid: '7' })],
    ['purchase', expect.objectContaining({ value: 4.5, currency: 'USD', item_count: 3, utm_source: 'server' })],
  ]);
});

// The limit is 24 hours: the first account is 23 hours old and the third exactly 24, which is
// already too old.
it.each([
  ['a new account', { createdAt: '2026-01-01T01:00:00Z' }, true],
  ['an account of unknown age', {}, true],
  ['an account a day old', { createdAt: '2026-01-01T00:00:00Z' }, false],
  ['an account that already has campaign parameters', { utm: { source: 'x' } }, false],
])('decides whether to send the stored campaign parameters to the server for %s', async (_name, profile, sent) => {
  await storeUTMParams({ utm_source: 'a' });
  expect(await saveUTMToUser(profile)).toBe(sent);
  // The capture time stays on the device and isn't part of the post.
  expect(mockPost.mock.calls).toEqual(sent ? [['/users/utm', { utm_source: 'a' }]] : []);
});
