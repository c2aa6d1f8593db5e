/*
 * Adds to a row of the ledger what the user needs to understand it: the gifts, the payout or the
 * parts of a daily commission behind it. Each helper recognises its own rows by their fields and
 * returns an empty object for others, so the results can simply be merged. Names of other people
 * pass through the filter for blocked users first.
 */
import type { Earning } from '@/types/payout';
import type { Transaction } from '@/types/wallet';
import { table } from '../../kit/table';
import { gifts } from '../../world/gifts';
import type { Store } from '../collections';
import type { EarningsOfDay } from '../earning/types';
import { getGiftValueUsd } from '../feeds/giftLeaderboard';
import { createBlockedUserFilter } from '../users/blocks';
import type { LedgerEntry, User } from '../users/types';

interface Reader {
  store: Store;
  user: User;
}

type Details = Pick<Transaction, 'tip' | 'sender' | 'payout' | 'earning' | 'storyline' | 'metadata'>;

/**
 * The merge is shallow and later entries win. `metadata` is therefore replaced as a whole, not
 * combined: a row with `_earningsRowId` keeps just `fromEarnings`.
 */
export const getLedgerRowDetails = (reader: Reader, row: LedgerEntry): Details => ({
  ...giftsIn(reader, row),
  ...payoutIn(reader, row),
  ...getPartsOfDailyCommission(reader, row),
  ...(row._earningsRowId && { metadata: { fromEarnings: true } }),
});

function giftsIn(reader: Reader, { _giftIds, _storylineId, purposeType, amount }: LedgerEntry): Details {
  if (!_giftIds) return {};
  const { store } = reader;
  // The ids are stored as one text separated by spaces. Gifts that no longer exist are skipped, so
  // the totals cover those still found.
  const given = _giftIds.split(' ').flatMap(id => store.gifts.get(id) ?? []);
  const [first] = given;
  const isReceived = purposeType === 'tip-receive';
  // The first gift decides for the whole row. The giver is named to the receiver alone, and not if
  // the gift was anonymous or the giver is filtered out.
  const giver =
    isReceived && first && !first.anonymous && createBlockedUserFilter(reader)(first) && store.users.get(first._userId);
  return {
    tip: {
      tips: given.map(({ _tipId, quantity }) => {
        // If the kind of gift is unknown, name and image are undefined but the quantity is still
        // shown.
        const { name, imageUrl } = gifts.find(gift => gift._id === _tipId) ?? {};
        return { quantity, _tipId: { _id: _tipId, name, imageUrl } };
      }),
      totalQuantity: given.reduce((sum, { quantity }) => sum + quantity, 0),
      totalAmount: given.reduce((sum, gift) => sum + getGiftValueUsd(gift), 0),
      ...(isReceived && { creatorAmount: amount }),
    },
    ...(giver && { sender: { _id: giver._id, username: giver.username, cover: giver.cover } }),
    metadata: {
      anonymous: first?.anonymous ?? false,
      contextType: _storylineId ? 'storyline' : 'character',
      isBatch: given.length > 1,
    },
  };
}

function payoutIn({ store }: Reader, { _payoutId }: LedgerEntry): Details {
  // The status is read from the payout at this moment, so an old row shows a later approval or
  // rejection without being changed itself.
  const found = store.payouts.get(_payoutId);
  if (!found) return {};
  const { _id, status, createdAt, notes, payoutAccountSnapshot } = found;
  return {
    payout: { _id, status, createdAt, notes, payoutAccountSnapshot },
    metadata: { payoutId: _id, payoutStatus: status },
  };
}

const KINDS: Readonly<Record<string, 'storyline' | 'referral'>> = table({
  'storyline-commission': 'storyline',
  'referral-commission': 'referral',
});

function getPartsOfDailyCommission(reader: Reader, { _userId, _day, purposeType }: LedgerEntry): Details {
  const type = KINDS[purposeType];
  // Rows with another purpose or without a day have no parts to look up.
  if (!type || !_day) return {};
  const { store } = reader;
  // Days with nothing earned are left out, and the largest amount comes first.
  const parts = store.earningDays
    .where({ _userId, day: _day, kind: type })
    .filter(({ amount }) => amount > 0)
    .sort((a, b) => b.amount - a.amount);
  if (type === 'referral') return { earning: { type, downlineBreakdown: parts.map(part => friendIn(reader, part)) } };
  const storylineBreakdown = parts.map(part => storyIn(store, part));
  const [{ storyline } = {}] = storylineBreakdown;
  // A single story is also put on the row itself; with two or more, just the breakdown is given.
  // The default `{}` above covers a day without parts.
  return { earning: { type, storylineBreakdown }, ...(parts.length === 1 && { storyline }) };
}

/** The name is hidden if the gift was anonymous or the friend is blocked. */
function friendIn(
  reader: Reader,
  { _friendId, amount }: EarningsOfDay,
): NonNullable<Earning['downlineBreakdown']>[number] {
  const friend = reader.store.users.get(_friendId);
  // The filter expects a record with the `_userId` of its owner, so the friend's id is wrapped in
  // one. The amount is kept even if the friend isn't shown, so the parts still add up.
  const isShown = friend && createBlockedUserFilter(reader)({ _userId: friend._id });
  return { amount, user: isShown ? { username: friend.username, cover: friend.cover } : undefined };
}

function storyIn(
  store: Store,
  { _storylineId, amount }: EarningsOfDay,
): NonNullable<Earning['storylineBreakdown']>[number] {
  // A deleted story leaves its amount in the list, without title and cover.
  const story = store.storylines.get(_storylineId);
  return { amount, storyline: story && { title: story.title, cover: story.cover } };
}
