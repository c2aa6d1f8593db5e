import { MANA_MULTIPLIER } from '@/constants/money';
import type { CustomTopupTerms, Product } from '@/types/wallet';
import { numberOf } from '../text/decimal';

/** Products of binary fractions fall a little short of the whole number that they mean. */
const whole = (credits: number) => Math.floor(credits + 0.000001);

/** What an amount in dollars brings, in credits as they are shown. The server credits just this. */
export function quoteCustomTopup(amountUsd: number, { usdPer100Arcane, bonusTiers = [] }: CustomTopupTerms) {
  // Every amount is given a cent, so that none falls short of what its price promises.
  const cents = Math.round(Number((amountUsd * 100).toPrecision(15))) + 1;
  const arcane = whole(cents / usdPer100Arcane);
  const bonusRate = bonusTiers.find(({ fromUsd }) => amountUsd >= fromUsd)?.rate ?? 0;
  return { arcane, bonusArcane: whole(arcane * bonusRate), bonusRate };
}

const decimal = (value: number | string) => ({ $numberDecimal: String(value) });

/** The product that stands for an amount of one's own. */
export function buildCustomTopupProduct(amountUsd: number, terms: CustomTopupTerms): Product {
  const { arcane, bonusArcane } = quoteCustomTopup(amountUsd, terms);
  return {
    _id: 'custom-topup',
    custom: true,
    amountUsd,
    revenueMonster: { priceUsd: decimal(amountUsd.toFixed(2)) },
    balance: decimal(arcane / MANA_MULTIPLIER),
    ...(bonusArcane > 0 && { offer: { bonusBalance: decimal(bonusArcane / MANA_MULTIPLIER) } }),
  };
}

/** The base units that a product brings, with its bonus. */
export const rewardOf = ({ balance, offer }: Product) =>
  Number(((numberOf(balance) || 0) + (numberOf(offer?.bonusBalance) || 0)).toPrecision(15));

/** The price at the gateways, in dollars; null where nobody can pay there. */
export function getRevenueMonsterPrice({ revenueMonster }: Product) {
  const price = numberOf(revenueMonster?.priceUsd);
  return price > 0 ? price : null;
}

export function formatRevenueMonsterUsdPrice(product: Product) {
  const price = getRevenueMonsterPrice(product);
  return price === null ? null : `$${price.toFixed(2)}`;
}

/** The same in ringgit, to the nearest ten sen. */
export function formatRevenueMonsterPrice(product: Product, usdMyrRate?: number | null) {
  const price = getRevenueMonsterPrice(product);
  if (price === null) return null;
  return usdMyrRate ? `RM ${(Math.round(Number((price * usdMyrRate * 10).toPrecision(15))) / 10).toFixed(2)}` : 'MYR';
}
