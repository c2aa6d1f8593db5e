import { MANA_MULTIPLIER } from '@/constants/money';
import type { Amount } from '@/types/amount';

export type NumberLike = Amount | string | null | undefined;

/** The number in what the server sends for an amount; NaN where there is none. */
export function numberOf(value: NumberLike) {
  const plain = typeof value === 'object' && value ? value.$numberDecimal : value;
  return plain === null || plain === undefined || plain === '' ? Number.NaN : Number(plain);
}

/** Moves the decimal point in the number's text, so that no binary fraction comes in between. */
function shiftPoint(value: number, places: number) {
  const [digits, exponent = 0] = String(value).split('e');
  return Number(`${digits}e${Number(exponent) + places}`);
}

/** Rounds halves up as people do it on paper: 1.005 gives 1.01. */
export const roundTo = (value: number, decimals: number) =>
  shiftPoint(Math.round(shiftPoint(value, decimals)), -decimals);

/** Base units of credit as they are shown. The last digits of a product are noise, which would tip a half. */
export const toCredits = (baseUnits: number) => Number((baseUnits * MANA_MULTIPLIER).toPrecision(15));
