import type { CustomTopupTerms } from '@/types/wallet';

/** What is left of a typed price: five digits, and two behind the point. */
export function cleanAmount(typed: string) {
  const [whole = '', ...rest] = typed
    .replace(/,/g, '.')
    .replace(/[^\d.]/g, '')
    .split('.');
  return whole.slice(0, 5) + (rest.length ? `.${rest.join('').slice(0, 2)}` : '');
}

/** The price, if it is one that can be paid. */
export function readAmount(text: string, { minUsd, maxUsd }: CustomTopupTerms) {
  const amount = /^\d+(\.\d{1,2})?$/.test(text) ? Number(text) : Number.NaN;
  return amount >= minUsd && amount <= maxUsd ? amount : null;
}
