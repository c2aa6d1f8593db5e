import { createHash } from 'node:crypto';
import { isWithinLastMs } from '../../kit/within';
import type { Store } from '../collections';
import { addDailyEarnings, credit, type LedgerReferences } from '../users/ledger';
import { addToEarningsOfDay, getEarningDayKey } from './days';
import type { EarningKind, EarningsOfDay } from './types';

/** The author's share of bought credit that other users spend in chats of a monetized story. */
const AUTHOR_SHARE = 0.25;
/** Share of the credit spent by an invited user in the first half year, which goes to the user who invited them. */
const FRIEND_SHARE = 0.05;
const FRIEND_MS = 183 * 24 * 3600_000;
/** Bonus for the inviting user when an invited user buys credit for the first time, in units of 100 credits. */
const FIRST_PURCHASE_BONUS = 0.5;
/** Free credit for the invited user, in units of 100 credits. */
const NEWCOMER_BONUS = 1;

export function payCommissions(store: Store, payerId: string, bought: number, references: LedgerReferences = {}) {
  const payer = store.users.need(payerId);
  const storyline = store.storylines.get(store.chats.get(references._chatId)?._storylineId);
  if (storyline?.monetized && storyline._userId && storyline._userId !== payerId) {
    earn(store, 'storyline', storyline._userId, AUTHOR_SHARE * bought, { _storylineId: storyline._id });
  }
  // The gift was anonymous, so the earnings must not reveal who sent it.
  const isUnsigned = references._giftIds?.split(' ').some(id => store.gifts.get(id)?.anonymous);
  const isFresh = isWithinLastMs(FRIEND_MS, payer.createdAt);
  if (payer._refereeId && isFresh)
    earn(store, 'referral', payer._refereeId, FRIEND_SHARE * bought, isUnsigned ? {} : { _friendId: payerId });
}

function earn(
  store: Store,
  kind: Extract<EarningKind, 'storyline' | 'referral'>,
  _userId: string,
  amount: number,
  about: Pick<EarningsOfDay, '_storylineId' | '_friendId'>,
) {
  if (!store.users.get(_userId)) return;
  const day = getEarningDayKey();
  addToEarningsOfDay(store, { kind, _userId, ...about }, { amount }, day);
  addDailyEarnings(store, _userId, createCommissionId(day, kind, _userId), amount, `${kind}-commission`, day);
}

export const createCommissionId = (day: string, kind: EarningKind, _userId: string) =>
  createHash('sha256').update(`${day}/${kind}/${_userId}`).digest('hex').slice(0, 24);

export function payInvitedUserBonus(store: Store, _userId: string) {
  const { _refereeId, isBack } = store.users.need(_userId);
  if (_refereeId && !isBack) credit(store, _userId, 'free', NEWCOMER_BONUS, 'referee', { _friendId: _refereeId });
}

export function payInviterBonus(store: Store, friendId: string) {
  const _userId = store.users.need(friendId)._refereeId;
  if (!_userId || !store.users.get(_userId)) return;
  credit(store, _userId, 'paid', FIRST_PURCHASE_BONUS, 'referral-first-payment-bonus', { _friendId: friendId });
  addToEarningsOfDay(store, { kind: 'referral', _userId, _friendId: friendId }, { bonus: FIRST_PURCHASE_BONUS });
}
