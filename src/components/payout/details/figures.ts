import { dateText } from '@/helpers/text/dates';
import { type NumberLike, numberOf, roundTo } from '@/helpers/text/decimal';

/** As few digits as say it, and at most four behind the point. */
export const inShort = (value: NumberLike) => String(roundTo(numberOf(value) || 0, 4));

/** Always four digits behind the point. */
export const inFull = (value: NumberLike) => (numberOf(value) || 0).toFixed(4);

export const dateOf = (date: string | undefined) => dateText(date, 'MMM DD, YYYY HH:mm');
