/*
 * Pure rules for gifts and gift events: names, amounts, dates, posters and the code in a scanned
 * text. They tolerate missing fields, so components can pass on server data as it is.
 */
import { SITE } from '@/config/platform';
import { formatDate } from '@/helpers/text/dates';
import { baseUnitsToCredits, roundTo } from '@/helpers/text/decimal';
import type { GiftEvent, RedemptionGift } from '@/types/redemption';

/**
 * The final fallback turns NaN, as from an amount that isn't a number, into 0.
 */
export const getCreditsInGift = (gift: RedemptionGift | undefined) =>
  roundTo(baseUnitsToCredits(Number(gift?.virtualGift?.amount ?? 0)), 2) || 0;

export const isCreditGift = (gift: RedemptionGift | undefined) => gift?.type === 'virtual';

export function getGiftName(gift: RedemptionGift | undefined) {
  // A credit gift is named by its amount and currency, even if it has a name of its own.
  if (!isCreditGift(gift)) return gift?.name ?? '';
  const { free, paid } = SITE.currency;
  return `${getCreditsInGift(gift)} ${gift?.virtualGift?.balanceType === 'free' ? free : paid}`;
}

export const formatGiftDate = (date: string) => formatDate(date, 'D MMM YYYY');

export const formatGiftEventDates = ({ startDate, endDate }: GiftEvent) =>
  [startDate, endDate].flatMap(date => (date ? [formatGiftDate(date)] : [])).join(' – ');

/**
 * The event's own poster comes first, then those of the days in their order; days without a
 * picture are skipped.
 */
export function listGiftEventPosters({ posterImageUrl, eventName = '', days = [] }: GiftEvent) {
  const own = posterImageUrl ? [{ url: posterImageUrl, label: eventName }] : [];
  return [
    ...own,
    ...days.flatMap(({ posterImageUrl: url, label, dayNumber }) =>
      url ? [{ url, label: label || `Day ${dayNumber}` }] : [],
    ),
  ];
}

/** The scanned text is a plain code or a link that contains the code. */
export function parseScannedCode(text: string) {
  if (!text.includes('?redeem=') && !text.includes('?code=')) return text;
  try {
    const { searchParams } = new URL(text);
    // An empty redeem parameter falls through to code.
    return searchParams.get('redeem') || searchParams.get('code') || '';
  } catch {
    return text;
  }
}
