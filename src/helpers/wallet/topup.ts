import { MANA_MULTIPLIER } from '@/constants/money';
import type { CustomTopupTerms, Product } from '@/types/wallet';
import { parseAmount } from '../text/decimal';

/** Floating-point products may be slightly below a whole number. */
const roundDownToWholeCredits = (credits: number) => Math.floor(credits + 0.000001);

/** Credits for an amount in US dollars. The server credits exactly this amount. */
export function quoteCustomTopup(amountUsd: number, { usdPer100Arcane, bonusTiers = [] }: CustomTopupTerms) {
  // One cent is added, so that rounding never gives fewer credits than promised.
  const cents = Math.round(Number((amountUsd * 100).toPrecision(15))) + 1;
  const arcane = roundDownToWholeCredits(cents / usdPer100Arcane);
  const bonusRate = bonusTiers.find(({ fromUsd }) => amountUsd >= fromUsd)?.rate ?? 0;
  return { arcane, bonusArcane: roundDownToWholeCredits(arcane * bonusRate), bonusRate };
}

const decimal = (value: number | string) => ({ $numberDecimal: String(value) });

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

/** In base units (1 is 100 credits), including the product's bonus. */
export const getTotalCreditOfProduct = ({ balance, offer }: Product) =>
  Number(((parseAmount(balance) || 0) + (parseAmount(offer?.bonusBalance) || 0)).toPrecision(15));

/** In US dollars; null if the product can't be bought through the payment provider. */
export function getRevenueMonsterPrice({ revenueMonster }: Product) {
  const price = parseAmount(revenueMonster?.priceUsd);
  return price > 0 ? price : null;
}

export function formatRevenueMonsterUsdPrice(product: Product) {
  const price = getRevenueMonsterPrice(product);
  return price === null ? null : `$${price.toFixed(2)}`;
}

/** In Malaysian ringgit, rounded to 0.10. */
export function formatRevenueMonsterPrice(product: Product, usdMyrRate?: number | null) {
  const price = getRevenueMonsterPrice(product);
  if (price === null) return null;
  return usdMyrRate ? `RM ${(Math.round(Number((price * usdMyrRate * 10).toPrecision(15))) / 10).toFixed(2)}` : 'MYR';
}
