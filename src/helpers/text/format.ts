/*
 * Turns numbers and amounts into short texts for the interface. Amounts may arrive as numbers,
 * texts or decimal objects, so they are parsed first, and most formatters then show unreadable
 * ones as zero. Credits are converted from base units before rounding. The compact forms differ in
 * whether they round or cut off, so they can't replace one another.
 */
import { groupDigits, i18n } from '@/config/i18n';
import { baseUnitsToCredits, type NumberLike, parseAmount, roundTo } from './decimal';

/**
 * Only the whole part gets commas. In "1234567" the first pattern takes "1", as the digits left
 * are a multiple of three, and the second takes "234".
 */
const group = (text: string) => {
  const [match = '', fraction] = text.split('.');
  const grouped = match.replace(/^[^\d]*\d{1,3}(?=(?:\d{3})+$)|\d{3}(?=\d)/g, '$&,');
  return fraction === undefined ? grouped : `${grouped}.${fraction}`;
};

export const formatNumber = (value: number | string | null | undefined) =>
  value === null || value === undefined || Number.isNaN(value) ? '0' : group(String(value));

/**
 * Zero and unreadable values give the text "0", others a number, so callers have to accept both
 * types.
 */
export function formatDecimal(value: NumberLike, digits = 6): number | '0' {
  const number = parseAmount(value);
  return number ? roundTo(number, digits) : '0';
}

/** Without a plus or minus sign, which transaction lists add themselves. */
export function formatCredits(amount: NumberLike, { balance = false } = {}) {
  const credits = Math.abs(baseUnitsToCredits(parseAmount(amount) || 0));
  // Amounts below one credit keep four decimals, so that small charges such as 0.1234 stay exact.
  // A balance has two at most.
  return group(String(roundTo(credits, balance || credits >= 1 ? 2 : 4)));
}

/**
 * Must stay in descending order, because the first unit that fits is taken.
 */
const ABBREVIATIONS = [
  [1_000_000_000, 'billion'],
  [1_000_000, 'million'],
  [1000, 'thousand'],
] as const;

export function minimizeBalance(value: NumberLike, maxLength = 6, floor = false) {
  const credits = roundTo(baseUnitsToCredits(parseAmount(value)), 2);
  const shown = floor ? Math.floor(credits) : credits;
  if (String(shown).length <= maxLength) return formatNumber(shown);
  const size = Math.abs(shown);
  const [unit, name] = ABBREVIATIONS.find(([from]) => size >= from) ?? [];
  // A number below 1000 can still be too long, such as -123.45 with 7 characters. It has no unit
  // and is shown whole.
  if (!unit) return String(shown);
  // Cuts off after one decimal instead of rounding, so a balance never looks larger than it is:
  // 12345.6 / 100 is floored to 123, which gives 12.3.
  return `${shown < 0 ? '-' : ''}${Math.floor(size / (unit / 10)) / 10}${i18n.t(`common.numberAbbr.${name}`)}`;
}

export function formatUsd(value: NumberLike, digits = 2) {
  const amount = parseAmount(value);
  // Infinity counts as unreadable here and becomes 0, too.
  const text = (Number.isFinite(amount) ? amount : 0).toLocaleString('en-US', {
    minimumFractionDigits: digits,
    maximumFractionDigits: digits,
  });
  return `$${text}`;
}

export const formatAmount = (value: NumberLike, digits = 4) => `$${(parseAmount(value) || 0).toFixed(digits)}`;

export const formatLocalNumber = (value = 0) => groupDigits(value, i18n.language);

export const formatMessageCount = (count: number | null | undefined) => groupDigits(Number(count ?? 0), undefined);

const oneDecimal = (value: number) => value.toFixed(1).replace(/\.0$/, '');

export function formatCompactNumber(count: number | null | undefined) {
  if (!count) return '0';
  if (count >= 1_000_000) return `${oneDecimal(count / 1_000_000)}M`;
  // Thousands are cut off, while millions are rounded: 1999 gives 1k, but 1,960,000 gives 2M.
  return count >= 1000 ? `${Math.floor(count / 1000)}k` : String(count);
}

export function formatCompactUSD(amount: number | null | undefined) {
  if (!amount) return '0';
  if (amount >= 1_000_000) return `${oneDecimal(amount / 1_000_000)}M`;
  if (amount >= 1000) return `${oneDecimal(amount / 1000)}k`;
  // Whole dollars from 100 on are cut off, smaller amounts rounded: 999.96 gives 999, and 99.96
  // gives 100.
  return amount >= 100 ? String(Math.floor(amount)) : oneDecimal(amount);
}

export function formatTotalSize(files: readonly { fileSize?: number | null; size?: number | null }[]) {
  const bytes = files.reduce((total, file) => total + (file.fileSize || file.size || 0), 0);
  return bytes < 1024 ** 2 ? `${(bytes / 1024).toFixed(0)} KB` : `${(bytes / 1024 ** 2).toFixed(1)} MB`;
}

export function formatDuration(milliseconds: number | null | undefined) {
  const seconds = Math.floor((milliseconds || 0) / 1000);
  const minutes = Math.floor(seconds / 60);
  const hours = Math.floor(minutes / 60);
  // Seconds are dropped once there are hours: 3723 seconds are 1h 2m.
  if (hours) return `${hours}h ${minutes % 60}m`;
  return minutes ? `${minutes}m ${seconds % 60}s` : `${seconds}s`;
}

export function formatPlaybackTime(seconds: number | null | undefined, fallback = '0:00') {
  if (typeof seconds !== 'number' || !Number.isFinite(seconds)) return fallback;
  // Minutes aren't carried over into hours, so 3600 seconds are 60:00.
  const whole = Math.max(0, Math.floor(seconds));
  return `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, '0')}`;
}

export const getOrdinalSuffix = (rank: number) =>
  i18n.language === 'en' ? (['st', 'nd', 'rd'][rank - 1] ?? 'th') : '';
