import type { Offer, Survey } from '@/types/earn';
import { describeOfferProgress, filterAndSortOffers, formatOfferReward } from './offerRules';
import { sortSurveys } from './surveyRules';

// Covers both sides of each switch: 999.96 and 1000 around the change to thousands, 9960 and 15500
// around the loss of the decimal.
it.each([
  [5, '5'],
  [0, '0'],
  [0.25, '0.3'],
  [999.96, '1000'],
  [1000, '1k'],
  [1250, '1.3k'],
  [9960, '10k'],
  [15500, '16k'],
  [undefined, ''],
  [Number.NaN, ''],
])('formats a reward of %s as "%s"', (reward, text) => expect(formatOfferReward(reward)).toBe(text));

const offer = (offerID: string, more: Partial<Offer>): Offer => ({ offerID, name: offerID, description: '', ...more });
/**
 * "varies" has no reward and "much" no conversion rate, to cover missing values. "some" and "also
 * some" tie on both, so they must keep this order in every sort.
 */
const offers = [
  offer('some', { reward: 50, devices: ['iphone'], conversionRate: 0.2 }),
  offer('varies', { devices: ['android', 'windows'], conversionRate: 0.9 }),
  offer('much', { reward: 900, devices: ['android'] }),
  offer('also some', { reward: 50, devices: ['macos'], conversionRate: 0.2 }),
];

// For "easiest" the rates are 0.9, 0.2, 0.2 and, for "much", a missing one that counts as 0.
it.each([
  ['android', 'recommended', ['varies', 'much']],
  ['ios', 'recommended', ['some']],
  ['desktop', 'recommended', ['varies', 'also some']],
  ['all', 'manaDesc', ['much', 'some', 'also some', 'varies']],
  ['all', 'manaAsc', ['varies', 'some', 'also some', 'much']],
  ['all', 'easiest', ['varies', 'some', 'also some', 'much']],
] as const)('shows the offers for %s, ordered by "%s"', (device, sort, ids) =>
  expect(filterAndSortOffers(offers, device, sort).map(({ offerID }) => offerID)).toEqual(ids),
);

it('keeps every offer when it shuffles them', () => {
  const mixed = filterAndSortOffers(offers, 'all', 'random');
  // The order is random, so only the contents are compared. The length is checked as well because
  // a Set would hide an item that appears twice.
  expect([mixed.length, new Set(mixed)]).toEqual([offers.length, new Set(offers)]);
});

// The empty progress must fall back to "started", and a percentage of 0 must not add a line next
// to the earned amount.
it.each([
  [{}, ['offers.started']],
  [{ earnedMana: 1500, percentComplete: 0 }, ['offers.earnedAmount 1.5k']],
  [
    { earnedMana: 5, pendingMana: 20, percentComplete: 33.4 },
    ['offers.earnedAmount 5', 'offers.pendingAmount 20', 'offers.percentDone 33'],
  ],
])('describes the progress of an offer: %j', (progress, lines) => {
  // Joins the key and its values, so the expected text shows both which key was used and how the
  // amount was formatted.
  const t = (key: string, values: object = {}) => [key, ...Object.values(values)].join(' ');
  expect(describeOfferProgress(progress, t).map(({ text }) => text)).toEqual(lines);
});

it('sorts surveys of unknown length or without ratings last', () => {
  // "unknown" has 0 minutes, which ranks as 99, and no rating, which ranks as 0. Its mana is also
  // the lowest, so it comes last in all three orders.
  const surveys: Survey[] = [
    { id: 'unknown', mana: 8, minutes: 0 },
    { id: 'long', mana: 90, minutes: 30, ratingAvg: 3 },
    { id: 'short', mana: 10, minutes: 2, ratingAvg: 4.5 },
  ];
  const order = (sort: Parameters<typeof sortSurveys>[1]) => sortSurveys(surveys, sort).map(({ id }) => id);
  expect(order('quickest')).toEqual(['short', 'long', 'unknown']);
  expect(order('rated')).toEqual(['short', 'long', 'unknown']);
  expect(order('manaDesc')).toEqual(['long', 'short', 'unknown']);
});
