import { SITE } from '@/config/platform';
import { dateText } from '@/helpers/text/dates';
import { roundTo, toCredits } from '@/helpers/text/decimal';
import type { GiftEvent, RedemptionGift } from '@/types/redemption';

/** Credit as it is shown; 0 where there is none. */
export const creditsIn = (gift: RedemptionGift | undefined) =>
  roundTo(toCredits(Number(gift?.virtualGift?.amount ?? 0)), 2) || 0;

export const isCredit = (gift: RedemptionGift | undefined) => gift?.type === 'virtual';

/** What a gift is called: its amount, or its name. */
export function getGiftName(gift: RedemptionGift | undefined) {
  if (!isCredit(gift)) return gift?.name ?? '';
  const { free, paid } = SITE.currency;
  return `${creditsIn(gift)} ${gift?.virtualGift?.balanceType === 'free' ? free : paid}`;
}

export const dayText = (date: string) => dateText(date, 'D MMM YYYY');

/** When an event takes place, as far as that is known. */
export const eventDates = ({ startDate, endDate }: GiftEvent) =>
  [startDate, endDate].flatMap(date => (date ? [dayText(date)] : [])).join(' – ');

/** The pictures of an event: its own, and those of its days. */
export function postersOf({ posterImageUrl, eventName = '', days = [] }: GiftEvent) {
  const own = posterImageUrl ? [{ url: posterImageUrl, label: eventName }] : [];
  return [
    ...own,
    ...days.flatMap(({ posterImageUrl: url, label, dayNumber }) =>
      url ? [{ url, label: label || `Day ${dayNumber}` }] : [],
    ),
  ];
}

/** The code in what a scanner has read: a card holds it as it is, or a link that carries it. */
export function scannedCode(text: string) {
  if (!text.includes('?redeem=') && !text.includes('?code=')) return text;
  try {
    const { searchParams } = new URL(text);
    return searchParams.get('redeem') || searchParams.get('code') || '';
  } catch {
    return text;
  }
}
