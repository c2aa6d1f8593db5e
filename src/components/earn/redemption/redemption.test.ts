/*
 * Tests the rules for names, scanned codes, dates and posters, and how redeemCode recovers from a
 * failed request with the help of a fake server.
 */
import { createFakeChatServer, flushPromises } from '@/services/chat/fakeChatServer';
import type { RedemptionGift } from '@/types/redemption';
import { formatGiftEventDates, getGiftName, listGiftEventPosters, parseScannedCode } from './giftRules';
import { redeemCode } from './redeemCode';

// Keeps the real API client out of the tests; redeemCode gets its client as an argument.
jest.mock('@/helpers/net/api', () => ({ api: {} }));

// The amounts are in base units, 100 credits each: 15 gives 1500 and 0.125 gives 12.5. Without an
// amount the name starts with 0, and without a balance type the paid currency is used.
it.each<[RedemptionGift | undefined, string]>([
  [undefined, ''],
  [{ type: 'physical' }, ''],
  [{ name: 'A candle' }, 'A candle'],
  [{ type: 'virtual' }, '0 Diriv'],
  [{ type: 'virtual', name: 'Credit', virtualGift: { amount: 15, balanceType: 'free' } }, '1500 Dova'],
  [{ type: 'virtual', virtualGift: { amount: 0.125, balanceType: 'paid' } }, '12.5 Diriv'],
])('names the gift %j "%s"', (gift, name) => expect(getGiftName(gift)).toBe(name));

it.each([
  [' Tide-1 ', ' Tide-1 '],
  ['https://veskara.example/redeem?redeem=A%201&code=B', 'A 1'],
  ['https://veskara.example/redeem?redeem=&code=B', 'B'],
  ['https://veskara.example/redeem?from=card&code=B', 'https://veskara.example/redeem?from=card&code=B'],
  ['?code=B', '?code=B'],
])('extracts from the scanned text "%s" the code "%s"', (text, code) => expect(parseScannedCode(text)).toBe(code));

it('formats the dates of a gift event, and lists only the days with a poster', () => {
  // Built from local time, where month 2 is March, so that the expected days don't depend on the
  // time zone of the machine.
  const [startDate, endDate] = [new Date(2025, 2, 5).toISOString(), new Date(2025, 2, 12).toISOString()];
  expect(formatGiftEventDates({ startDate, endDate })).toBe('5 Mar 2025 – 12 Mar 2025');
  expect(formatGiftEventDates({ endDate })).toBe('12 Mar 2025');
  expect(formatGiftEventDates({})).toBe('');
  const days = [
    { dayNumber: 1, posterImageUrl: 'a', label: 'First' },
    { dayNumber: 2, posterImageUrl: 'b' },
    { dayNumber: 3 },
  ];
  expect(listGiftEventPosters({ days }).map(({ label }) => label)).toEqual(['First', 'Day 2']);
});

/**
 * This has no HTTP status, as no response came, while USED is an answer from the server. That
 * difference decides isNew.
 */
const LOST = { code: 'ERR_NETWORK', message: 'Network Error' };
const USED = { status: 409, message: 'Used' };
const own = { _id: 'mine', giftTicket: { redeemCode: 'TIDE-1' } };

it.each([
  ['was lost, and the user has the gift', LOST, [own], { allocation: own, isNew: true }],
  ['says that the code is used, and the user has the gift', USED, [own], { allocation: own, isNew: false }],
  ['says that the code is used, and the user doesn’t have the gift', USED, [], USED],
  ['was lost, and the user doesn’t have the gift', LOST, [], LOST],
])('checks whether the gift has arrived when the response %s', async (_, reason, gifts, outcome) => {
  const { client, waiting } = createFakeChatServer();
  // The catch turns a rejection into a value, so one comparison covers both outcomes. The code
  // differs from the ticket's in case and spacing on purpose, to exercise the matching.
  const redeemed = redeemCode(client, 'tide-1 ').catch(error => error);
  waiting('POST', 'gifts/pick').refuse(reason);
  // Lets redeemCode reach its catch block and send the second request before the test answers it.
  await flushPromises();
  waiting('GET', 'auth/gifts').answer({ data: gifts });
  expect(await redeemed).toEqual(outcome);
});
