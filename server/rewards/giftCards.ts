/*
 * Shows what a gift code is worth and redeems it. The cards themselves are fixed data; the store
 * only holds a row for each redeemed one, with the code as its id. `redeem` asks
 * `getGiftCardPreview` first, so both judge a code by the same rules, and the list of redeemed
 * cards is built from the stored rows.
 */
import type { GiftAllocation, GiftPreview } from '@/types/redemption';
import { ApiError, badRequest, notFound } from '../../kit/errors';
import { giftCodes, giftEvent } from '../../world/giftEvent';
import type { Store } from '../collections';
import { credit } from '../users/ledger';
import type { GiftCard } from './types';

const DAY_MS = 24 * 3600_000;
const inDays = (days: number) => new Date(Date.now() + days * DAY_MS).toISOString();

/**
 * Spaces around the code and lower case don't matter: " ab1 " is looked up as "AB1".
 */
const findGiftCard = (typed: string) => {
  const code = typed.trim().toUpperCase();
  return Object.hasOwn(giftCodes, code) ? { code, ...giftCodes[code]! } : undefined;
};

export function getGiftCardPreview(store: Store, typed: string): GiftPreview {
  const card = findGiftCard(typed);
  if (!card) return { status: 'not_found' };
  const { eventName, endDate } = giftEvent();
  const about = { prize: card.gift, eventName };
  // Checked before the dates, so a redeemed card is reported as used even when its time is over.
  if (store.giftCards.get(card.code)) return { status: 'used', ...about };
  // The dates of such cards are relative to now: always 30 days ago here, and 30 days ahead below.
  if (card.when === 'over') return { status: 'expired', ...about, expiresAt: inDays(-30) };
  if (card.when === 'coming') return { status: 'not_started', ...about, validFrom: inDays(30) };
  return { status: 'valid', ...about, expiresAt: endDate };
}

/**
 * One entry for each status except `valid`. They are functions, so an error is created only when
 * it is thrown.
 */
const REFUSALS = {
  used: () => new ApiError(409, 'This code has already been redeemed.'),
  expired: () => badRequest('This code can no longer be redeemed.'),
  not_started: () => badRequest('This code cannot be redeemed yet.'),
  not_found: () => notFound('This code'),
};

export function redeem(store: Store, winner: { _id: string }, typed: string): GiftAllocation {
  const { status } = getGiftCardPreview(store, typed);
  if (status !== 'valid') throw REFUSALS[status]();
  const { code, gift } = findGiftCard(typed)!;
  // Gifts that aren't virtual have no amount, so only their row is stored and nothing is credited.
  const { amount, balanceType } = gift.virtualGift ?? {};
  // This row makes the code count as used for everybody, not just for the winner.
  const row = store.giftCards.add({ _id: code, _winnerId: winner._id });
  if (amount) credit(store, winner._id, balanceType === 'free' ? 'free' : 'paid', amount, 'gift');
  return allocationOf(row);
}

/** Credit is added immediately; other gifts are handed out at the event. */
function allocationOf({ _id: code, createdAt }: GiftCard): GiftAllocation {
  // If the code is no longer among the cards, the gift is undefined and `redeemed` is false.
  const { gift } = findGiftCard(code) ?? {};
  const giftTicket = { redeemCode: code, giftEvent: { location: giftEvent().location } };
  return { _id: code, gift, redeemed: gift?.type === 'virtual', giftTicket, createdAt };
}

export const findRedeemedGiftCards = (store: Store, { _id }: { _id: string }) =>
  store.giftCards.where({ _winnerId: _id }, { newest: true }).map(allocationOf);
