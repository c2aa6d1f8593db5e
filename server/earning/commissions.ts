import { createHash } from 'node:crypto';
import { isWithin } from '../../kit/within';
import type { Store } from '../collections';
import { credit, earnToday, type References } from '../users/ledger';
import { countDay, earningDay } from './days';
import type { EarningDay, EarningKind } from './types';

/** Of the credit that others have bought and spend in the chats of a monetized story, its author gets this. */
const AUTHOR_SHARE = 0.25;
/** Whoever has brought a friend gets this of what the friend spends, for half a year. */
const FRIEND_SHARE = 0.05;
const FRIEND_MS = 183 * 24 * 3600_000;
/** In base units, at the friend's first purchase. */
const FIRST_PURCHASE_BONUS = 0.5;
/** In base units of free credit, for the friend. */
const NEWCOMER_BONUS = 1;

/** Gives those their part to whom bought credit is owed: whose story was played, and who has brought the player. */
export function shareOut(store: Store, payerId: string, bought: number, references: References = {}) {
  const payer = store.users.need(payerId);
  const storyline = store.storylines.get(store.chats.get(references._chatId)?._storylineId);
  if (storyline?.monetized && storyline._userId && storyline._userId !== payerId) {
    earn(store, 'storyline', storyline._userId, AUTHOR_SHARE * bought, { _storylineId: storyline._id });
  }
  // Whose gift it was, nobody is told who has brought them either.
  const isUnsigned = references._giftIds?.split(' ').some(id => store.gifts.get(id)?.anonymous);
  const isFresh = isWithin(FRIEND_MS, payer.createdAt);
  if (payer._refereeId && isFresh)
    earn(store, 'referral', payer._refereeId, FRIEND_SHARE * bought, isUnsigned ? {} : { _friendId: payerId });
}

function earn(
  store: Store,
  kind: Extract<EarningKind, 'storyline' | 'referral'>,
  _userId: string,
  amount: number,
  about: Pick<EarningDay, '_storylineId' | '_friendId'>,
) {
  if (!store.users.get(_userId)) return;
  const day = earningDay();
  countDay(store, { kind, _userId, ...about }, { amount }, day);
  earnToday(store, _userId, commissionId(day, kind, _userId), amount, `${kind}-commission`, day);
}

/** The row of the ledger that holds a day's commissions of one kind. */
export const commissionId = (day: string, kind: EarningKind, _userId: string) =>
  createHash('sha256').update(`${day}/${kind}/${_userId}`).digest('hex').slice(0, 24);

/** Whoever came with somebody's code gets something for it, once, as soon as theirs is a full account. */
export function thankNewcomer(store: Store, _userId: string) {
  const { _refereeId, isBack } = store.users.need(_userId);
  if (_refereeId && !isBack) credit(store, _userId, 'free', NEWCOMER_BONUS, 'referee', { _friendId: _refereeId });
}

/** A friend has bought credit for the first time. */
export function thankForFriend(store: Store, friendId: string) {
  const _userId = store.users.need(friendId)._refereeId;
  if (!_userId || !store.users.get(_userId)) return;
  credit(store, _userId, 'paid', FIRST_PURCHASE_BONUS, 'referral-first-payment-bonus', { _friendId: friendId });
  countDay(store, { kind: 'referral', _userId, _friendId: friendId }, { bonus: FIRST_PURCHASE_BONUS });
}
