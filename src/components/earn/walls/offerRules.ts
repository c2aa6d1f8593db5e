/*
 * Holds the rules for presenting offers: short amounts, the device filter and icons, the sort
 * orders and the lines that describe progress. filterAndSortOffers filters first and passes the
 * rest to the matching function in ORDERS, none of which changes the list it receives.
 * describeOfferProgress gets its translation function from the caller, so it works outside React
 * as well.
 */
import { palette } from '@/constants/palette';
import { roundTo } from '@/helpers/text/decimal';
import type { Offer, OfferDevice, OfferProgress } from '@/types/earn';
import type { Glyph } from '@/types/glyph';

/** Short amount such as 950, 1.3k or 16k; empty if there is none. */
export function formatOfferReward(reward: number | undefined) {
  if (typeof reward !== 'number' || Number.isNaN(reward)) return '';
  // The limit is compared before rounding, so 999.96 stays in this branch and becomes "1000", not
  // "1k".
  if (reward < 1000) return String(roundTo(reward, 1));
  const thousands = reward / 1000;
  // One decimal is kept below ten thousand and none from there on: 1250 gives "1.3k" and 15500
  // gives "16k". 9960 still takes the one-decimal path, where 9.96 rounds to 10 and gives "10k".
  return `${roundTo(thousands, thousands >= 10 ? 0 : 1)}k`;
}

const DEVICES = {
  ios: ['iphone', 'ipad'],
  android: ['android'],
  desktop: ['windows', 'macos'],
} as const satisfies Record<string, OfferDevice[]>;
export type DeviceFilter = 'all' | keyof typeof DEVICES;

/**
 * One matching name is enough, so either windows or macos makes an offer a desktop one. An offer
 * that lists no devices matches no filter and shows up only under "all".
 */
const runsOn = ({ devices = [] }: Pick<Offer, 'devices'>, device: keyof typeof DEVICES) =>
  DEVICES[device].some(name => devices.includes(name));

const DEVICE_SIGNS = { ios: 'apple', android: 'android', desktop: 'monitor' } as const;
export const listOfferDeviceIcons = (offer: Pick<Offer, 'devices'>): Glyph[] =>
  (['ios', 'android', 'desktop'] as const)
    .filter(device => runsOn(offer, device))
    .map(device => ['community', DEVICE_SIGNS[device]]);

/**
 * Derived from the list below, and ORDERS is keyed by it, so adding an option without its order is
 * a type error.
 */
export type OfferSort = (typeof OFFER_SORTS)[number]['value'];
export const OFFER_SORTS = [
  { value: 'recommended', translationKey: 'offers.sortRecommended', icon: 'star-outline' },
  { value: 'random', translationKey: 'offers.sortRandom', icon: 'shuffle' },
  { value: 'manaDesc', translationKey: 'offers.sortManaDesc', icon: 'arrow-down' },
  { value: 'manaAsc', translationKey: 'offers.sortManaAsc', icon: 'arrow-up' },
  { value: 'easiest', translationKey: 'offers.sortEasiest', icon: 'happy-outline' },
] as const;

/**
 * Works on a copy. Each call gives a new order, so a caller that wants it to stay put must keep
 * the result.
 */
function shuffled<T>(items: readonly T[]) {
  const order = [...items];
  for (let last = order.length - 1; last > 0; last--) {
    // A Fisher-Yates step: the partner is drawn from all positions up to and including `last`.
    // Without the + 1 no item could stay in place and the shuffle would be uneven.
    const other = Math.floor(Math.random() * (last + 1));
    [order[last], order[other]] = [order[other]!, order[last]!];
  }
  return order;
}

/**
 * A missing reward ranks below 0, which puts the offer last in descending order and first in
 * ascending order.
 */
const rewardOf = ({ reward }: Offer) => (typeof reward === 'number' ? reward : -1);
const ORDERS: Readonly<Record<OfferSort, (offers: readonly Offer[]) => readonly Offer[]>> = {
  // Hands back the same array it was given, so callers must not change the result in place.
  recommended: offers => offers,
  random: shuffled,
  manaDesc: offers => offers.toSorted((a, b) => rewardOf(b) - rewardOf(a)),
  manaAsc: offers => offers.toSorted((a, b) => rewardOf(a) - rewardOf(b)),
  // A missing rate counts as 0. As in the other sorts, ties keep their incoming order because
  // toSorted is stable.
  easiest: offers => offers.toSorted((a, b) => (b.conversionRate ?? 0) - (a.conversionRate ?? 0)),
};

export const filterAndSortOffers = (offers: readonly Offer[], device: DeviceFilter, sort: OfferSort) =>
  ORDERS[sort](device === 'all' ? offers : offers.filter(offer => runsOn(offer, device)));

type Translate = (key: string, values?: Record<string, unknown>) => string;

/**
 * Builds up to three lines in a fixed order: earned, pending, percentage. Missing, null, zero and
 * negative values add none, so { earnedMana: 1500, percentComplete: 0 } gives just the earned line
 * with "1.5k".
 */
export function describeOfferProgress(
  { earnedMana, pendingMana, percentComplete }: Partial<OfferProgress>,
  t: Translate,
) {
  const credit = (key: string, mana = 0) => t(key, { mana: formatOfferReward(mana) });
  const lines: { icon: Glyph; color: string; text: string }[] = [];
  const add = (icon: string, color: string, text: string) =>
    lines.push({ icon: ['community', icon] as Glyph, color, text });
  if (earnedMana && earnedMana > 0)
    add('check-circle-outline', palette.green[300], credit('offers.earnedAmount', earnedMana));
  if (pendingMana && pendingMana > 0)
    add('clock-outline', palette.orange[375], credit('offers.pendingAmount', pendingMana));
  if (percentComplete && percentComplete > 0) {
    add('progress-check', DIM, t('offers.percentDone', { percent: Math.round(percentComplete) }));
  }
  // The fallback has to come after the other checks, as it depends on none of them having added a
  // line.
  if (!lines.length) add('play-circle-outline', DIM, t('offers.started'));
  return lines;
}

/**
 * May stand below the function that uses it, since it is read only when that function is called,
 * after the module has loaded.
 */
const DIM = palette.whiteAlpha[70];

/** Entry for "In Progress" after the user starts an offer, until the partner reports its progress. */
export const createStartedOffer = ({ offerID, name, image, link }: Offer): OfferProgress => ({
  offerID,
  offerName: name,
  image,
  link,
  earnedMana: 0,
  earnedCount: 0,
  pendingMana: 0,
  rejectedCount: 0,
  percentComplete: null,
  completedGoalDescriptions: [],
  lastActivityAt: new Date().toISOString(),
});
