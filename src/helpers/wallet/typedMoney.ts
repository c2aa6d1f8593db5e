import { getLocales } from 'expo-localization';

/** Thousands that can be nothing else: one sign stands before the other, or several times. */
const GROUPED = /^\d{1,3}(?:([.,])\d{3}(?:\1\d{3})+|([.,])\d{3}(?=(?!\2)[.,]))/;

/**
 * The digits of a typed amount, with whatever sets off its cents. Where people write 12,34 for twelve and a bit, their
 * comma becomes the point; elsewhere a comma may still turn out to group three digits, and stays until they are there.
 */
export function digitsIn(typed: string, decimalSign = getLocales()[0]?.decimalSeparator) {
  const written = typed.replace(/[^\d.,]/g, '').replace(GROUPED, thousands => thousands.replace(/\D/g, ''));
  return decimalSign === ',' ? written.replaceAll(',', '.') : written.replace(/,(?=\d{3}(?!\d))/g, '');
}

/** The same with no more than two digits for the cents. */
export function centsIn(typed: string, decimalSign?: string) {
  const digits = digitsIn(typed, decimalSign);
  const end = digits.search(/[.,]/) + 1;
  return end ? digits.slice(0, end) + digits.slice(end).replace(/\D/g, '').slice(0, 2) : digits;
}

/** The dollars that such a text stands for; 0 while it stands for none. */
export const dollarsIn = (digits: string) => Number.parseFloat(digits.replace(',', '.')) || 0;
