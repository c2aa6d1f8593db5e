export interface NumberRange {
  min?: number;
  max?: number;
  /** How many digits may follow the point; none unless told. */
  decimals?: number;
}

/** What was typed, without anything that is no part of a number of that kind. */
export function cleanNumber(typed: string, { min = 0, decimals = 0 }: NumberRange): string {
  const grouped = /,(?=\d{3}(\D|$))/g;
  const [whole = '', ...rest] = typed
    .replace(grouped, '')
    .replace(/,/g, '.')
    .replace(/[^\d.]/g, '')
    .split('.');
  const sign = min < 0 && typed.trimStart().startsWith('-') ? '-' : '';
  const fraction = decimals > 0 && rest.length ? `.${rest.join('').slice(0, decimals)}` : '';
  return sign + whole + fraction;
}

/** The number that a text stands for; null while it stands for none. */
export function readNumber(text: string): number | null {
  const number = Number.parseFloat(text);
  return Number.isNaN(number) ? null : number;
}

export const isInRange = (value: number, { min = -Infinity, max = Infinity }: NumberRange) =>
  value >= min && value <= max;

export const intoRange = (value: number, { min = -Infinity, max = Infinity }: NumberRange) =>
  Math.min(max, Math.max(min, value));
