import { dateText } from '@/helpers/text/dates';
import { type NumberLike, numberOf, roundTo } from '@/helpers/text/decimal';

/** At most four decimals, without trailing zeros. */
export const inShort = (value: NumberLike) => String(roundTo(numberOf(value) || 0, 4));

/** Always four decimals. */
export const inFull = (value: NumberLike) => (numberOf(value) || 0).toFixed(4);

export const dateOf = (date: string | undefined) => dateText(date, 'MMM DD, YYYY HH:mm');
