import { centsIn, dollarsIn } from '@/helpers/wallet/typedMoney';
import type { CustomTopupTerms } from '@/types/wallet';

/** Keeps at most five digits before the decimal point and two after it. */
export const cleanAmount = (typed: string) => centsIn(typed).replace(/^(\d{5})\d+/, '$1');

/** The typed price, or null if it is outside the limits. */
export function readAmount(text: string, { minUsd, maxUsd }: CustomTopupTerms) {
  const amount = /^\d+([.,]\d{1,2})?$/.test(text) ? dollarsIn(text) : Number.NaN;
  return amount >= minUsd && amount <= maxUsd ? amount : null;
}
