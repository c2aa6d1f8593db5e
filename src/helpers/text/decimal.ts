import { MANA_MULTIPLIER } from '@/constants/money';
import type { Amount } from '@/types/amount';

export type NumberLike = Amount | string | null | undefined;

export function parseAmount(value: NumberLike) {
  const plain = typeof value === 'object' && value ? value.$numberDecimal : value;
  return plain === null || plain === undefined || plain === '' ? Number.NaN : Number(plain);
}

/** Moves the decimal point in the number's text, which avoids floating-point errors. */
function shiftPoint(value: number, places: number) {
  const [digits, exponent = 0] = String(value).split('e');
  return Number(`${digits}e${Number(exponent) + places}`);
}

/** Rounds decimal halves up: 1.005 becomes 1.01. */
export const roundTo = (value: number, decimals: number) =>
  shiftPoint(Math.round(shiftPoint(value, decimals)), -decimals);

/** `toPrecision` removes floating-point errors, which could change how a half is rounded. */
export const baseUnitsToCredits = (baseUnits: number) => Number((baseUnits * MANA_MULTIPLIER).toPrecision(15));
