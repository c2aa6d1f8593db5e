/*
 * Defines what can be bought and works out what a purchase costs and yields. A request names
 * either a pack or a custom amount in dollars, and getPurchasedCredit turns both into the same
 * shape of price, credit and bonus, which the order then stores. One-time offers depend on the
 * successful orders in the store: once such a pack is bought, it leaves that user's list and can
 * no longer be quoted.
 */
import { MANA_MULTIPLIER } from '@/constants/money';
import { getRevenueMonsterPrice, getTotalCreditOfProduct, quoteCustomTopup } from '@/helpers/wallet/topup';
import type { CustomTopupTerms, Product } from '@/types/wallet';
import { badRequest, notFound } from '../../kit/errors';
import { createSampleId } from '../../world/ids';
import type { Store } from '../collections';
import type { User } from '../users/types';

const decimal = (value: number) => ({ $numberDecimal: String(value) });

/**
 * The bonus is a percentage of the balance: 30 at 8 percent gives 2.4. A percentage of 0 spreads
 * nothing, so such a pack has no offer field at all.
 */
const pack = (key: string, priceUsd: number, balance: number, percentage = 0, oneTimeOffer = false): Product => ({
  _id: createSampleId('pack', key),
  balance: decimal(balance),
  revenueMonster: { priceUsd: decimal(priceUsd) },
  ...(percentage && {
    offer: { bonusBalance: decimal((balance * percentage) / 100), percentage: decimal(percentage) },
  }),
  ...(oneTimeOffer && { oneTimeOffer }),
});

const packs = [
  pack('welcome', 1.99, 2, 100, true),
  pack('shard', 4.99, 5),
  pack('trio', 9.99, 10, 5),
  pack('cluster', 29.99, 30, 8),
  pack('crate', 49.99, 50, 10),
  pack('hoard', 99.99, 100, 15),
];

export const terms: CustomTopupTerms = {
  minUsd: 2,
  maxUsd: 500,
  usdPer100Arcane: 1,
  bonusTiers: [
    { fromUsd: 200, rate: 0.18 },
    { fromUsd: 100, rate: 0.15 },
    { fromUsd: 50, rate: 0.1 },
    { fromUsd: 25, rate: 0.05 },
  ],
};

export const paymentOptions = [
  { key: 'card', brands: ['card'], minPriceUsd: 0.5 },
  { key: 'fpx', brands: ['fpx'], minPriceUsd: 1 },
  { key: 'duitnow', brands: ['duitnow'], minPriceUsd: 1, maxPriceUsd: 300 },
  {
    key: 'ewallet',
    brands: ['tng', 'grabpay', 'boost'],
    wallets: ['Touch ’n Go', 'GrabPay', 'Boost'],
    maxPriceUsd: 200,
  },
  { key: 'paypal', minPriceUsd: 1 },
  { key: 'crypto', minPriceUsd: 10 },
];
export const MYR_PER_USD = 4.47;

export const hasBoughtProduct = (store: Store, { _id: _userId }: Pick<User, '_id'>, productId: string) =>
  store.orders.count({ _userId, productId, status: 'success' }) > 0;

export const listCreditPacksForUser = (store: Store, user: User) =>
  packs.filter(({ _id, oneTimeOffer }) => !oneTimeOffer || !hasBoughtProduct(store, user, _id));

export const isOneTimeOffer = (productId: string) =>
  packs.some(({ _id, oneTimeOffer }) => _id === productId && oneTimeOffer);

/** The price in dollars, and the credit in units of 100 credits. */
export function getPurchasedCredit(
  store: Store,
  user: User,
  { productId, amountUsd }: { productId?: string; amountUsd?: number },
) {
  if (productId) {
    // Searching the user's own list instead of all packs also refuses a one-time pack that was
    // already bought.
    const found = listCreditPacksForUser(store, user).find(({ _id }) => _id === productId);
    if (!found) throw notFound('This pack');
    const credit = Number(found.balance.$numberDecimal);
    return {
      productId,
      priceUsd: getRevenueMonsterPrice(found)!,
      credit,
      bonus: getTotalCreditOfProduct(found) - credit,
    };
  }
  // Rejects fractions of a cent: 5.005 no longer equals itself after rounding to two decimals. NaN
  // fails here too, while Infinity passes and is stopped by the maximum.
  const isPrice = amountUsd !== undefined && Number(amountUsd.toFixed(2)) === amountUsd;
  if (!isPrice || amountUsd < terms.minUsd || amountUsd > terms.maxUsd) {
    throw badRequest(`Choose an amount between US$${terms.minUsd} and US$${terms.maxUsd}.`);
  }
  // All custom amounts share one product id, so the limit on open orders counts them together.
  const { arcane, bonusArcane } = quoteCustomTopup(amountUsd, terms);
  return {
    productId: 'custom-topup',
    priceUsd: amountUsd,
    credit: arcane / MANA_MULTIPLIER,
    bonus: bonusArcane / MANA_MULTIPLIER,
  };
}
