import { getLocales } from 'expo-localization';

/** Separators that can only mean thousands, because they are repeated or followed by a different separator. */
const GROUPED = /^\d{1,3}(?:([.,])\d{3}(?:\1\d{3})+|([.,])\d{3}(?=(?!\2)[.,]))/;

/**
 * Digits of a typed amount with a point before the cents. If the device's language uses a decimal comma, it becomes a
 * point. Otherwise a comma stays until three digits show that it separates thousands.
 */
export function cleanTypedAmount(typed: string, decimalSign = getLocales()[0]?.decimalSeparator) {
  const written = typed.replace(/[^\d.,]/g, '').replace(GROUPED, thousands => thousands.replace(/\D/g, ''));
  return decimalSign === ',' ? written.replaceAll(',', '.') : written.replace(/,(?=\d{3}(?!\d))/g, '');
}

export function cleanTypedAmountWithCents(typed: string, decimalSign?: string) {
  const digits = cleanTypedAmount(typed, decimalSign);
  const end = digits.search(/[.,]/) + 1;
  return end ? digits.slice(0, end) + digits.slice(end).replace(/\D/g, '').slice(0, 2) : digits;
}

export const parseDollars = (digits: string) => Number.parseFloat(digits.replace(',', '.')) || 0;
