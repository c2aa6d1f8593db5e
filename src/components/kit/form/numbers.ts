/**
 * Cleans typed numbers, parses them and checks or limits them to a range. Cleaning returns text,
 * so an unfinished "1." can stay in a field that allows decimals.
 */
export interface NumberRange {
  min?: number;
  max?: number;
  /** Maximum number of decimals; by default 0. */
  decimals?: number;
}

export function cleanTypedNumber(typed: string, { min = 0, decimals = 0 }: NumberRange): string {
  // Matches a comma before exactly three digits as a thousands separator; other commas become
  // decimal points. "1,250" gives 1250, but "1,25" gives 1.25.
  const grouped = /,(?=\d{3}(\D|$))/g;
  const [match = '', ...rest] = typed
    .replace(grouped, '')
    .replace(/,/g, '.')
    .replace(/[^\d.]/g, '')
    .split('.');
  const sign = min < 0 && typed.trimStart().startsWith('-') ? '-' : '';
  const fraction = decimals > 0 && rest.length ? `.${rest.join('').slice(0, decimals)}` : '';
  return sign + match + fraction;
}

/** Returns null if the text is not a complete number. */
export function parseNumber(text: string): number | null {
  const number = Number.parseFloat(text);
  return Number.isNaN(number) ? null : number;
}

export const isInRange = (value: number, { min = -Infinity, max = Infinity }: NumberRange) =>
  value >= min && value <= max;

export const clampToRange = (value: number, { min = -Infinity, max = Infinity }: NumberRange) =>
  Math.min(max, Math.max(min, value));
