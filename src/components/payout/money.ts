import { getLocales } from 'expo-localization';
import { roundTo } from '@/helpers/text/decimal';

/**
 * Only the digits and points of what was typed. Where people write 12,34 for twelve and a bit, their comma is the point;
 * elsewhere it groups three digits, and stays in the text until they are there.
 */
export function digitsIn(typed: string, decimalSign = getLocales()[0]?.decimalSeparator) {
  // There a point before three digits groups them, if more follows.
  const written =
    decimalSign === ','
      ? typed.replace(/\.(?=\d{3}[.,])/g, '').replace(/,/g, '.')
      : typed.replace(/,(?=\d{3}(?!\d))/g, '');
  return written.replace(/[^\d.,]/g, '');
}

/** The dollars that a text stands for; 0 while it stands for none. Read without its comma, 12,50 would be 1250. */
export const dollarsIn = (text: string) => (text.includes(',') ? 0 : Number.parseFloat(text) || 0);

/** Without the parts of a cent, on the digits as people read them: 0.29 stays 0.29. */
export function wholeCents(dollars: number) {
  const nearest = roundTo(dollars, 2);
  return Math.max(0, nearest > dollars ? roundTo(nearest - 0.01, 2) : nearest);
}
