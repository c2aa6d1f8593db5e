import { centsIn, dollarsIn } from '@/helpers/wallet/typedMoney';
import type { CustomTopupTerms } from '@/types/wallet';

/** What is left of a typed price: five digits, and two for the cents. */
export const cleanAmount = (typed: string) => centsIn(typed).replace(/^(\d{5})\d+/, '$1');

/** The price, if it is one that can be paid. */
export function readAmount(text: string, { minUsd, maxUsd }: CustomTopupTerms) {
  const amount = /^\d+([.,]\d{1,2})?$/.test(text) ? dollarsIn(text) : Number.NaN;
  return amount >= minUsd && amount <= maxUsd ? amount : null;
}
