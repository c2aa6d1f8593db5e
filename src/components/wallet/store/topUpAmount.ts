import { cleanTypedAmountWithCents, parseDollars } from '@/helpers/wallet/typedMoney';
import type { CustomTopupTerms } from '@/types/wallet';

/** Keeps at most five digits before the decimal point and two after it. */
export const limitAmountDigits = (typed: string) => cleanTypedAmountWithCents(typed).replace(/^(\d{5})\d+/, '$1');

export function parseTopUpAmount(text: string, { minUsd, maxUsd }: CustomTopupTerms) {
  const amount = /^\d+([.,]\d{1,2})?$/.test(text) ? parseDollars(text) : Number.NaN;
  return amount >= minUsd && amount <= maxUsd ? amount : null;
}
