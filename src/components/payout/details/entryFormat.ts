/*
 * Turns the amounts and dates of ledger entries into display text; an amount that cannot be parsed
 * to a number counts as 0.
 */
import { formatDate } from '@/helpers/text/dates';
import { type NumberLike, parseAmount, roundTo } from '@/helpers/text/decimal';

export const formatUpToFourDecimals = (value: NumberLike) => String(roundTo(parseAmount(value) || 0, 4));

export const formatExactFourDecimals = (value: NumberLike) => (parseAmount(value) || 0).toFixed(4);

export const formatEntryDate = (date: string | undefined) => formatDate(date, 'MMM DD, YYYY HH:mm');
