/*
 * Lists the users somebody invited, with what each brought in this month and whether they still
 * write messages. Both answers come from the day rows: referral rows of the inviter give the
 * earnings, message rows of the friend give the activity. The summary builds on that list and
 * picks the best three.
 */
import type { Referral } from '@/types/referral';
import type { EarningsChart } from '@/types/statistics';
import type { Store } from '../collections';
import { createBlockedUserFilter } from '../users/blocks';
import type { User } from '../users/types';
import { getPublicProfile } from '../users/user';
import { getEarningDayKey } from './days';

const DAY_MS = 24 * 3600_000;
const ACTIVE_DAYS_AFTER_MESSAGE = 30;

export async function listInvitedUsers(store: Store, user: User): Promise<Referral[]> {
  const month = getEarningDayKey().slice(0, 7);
  // Earnings from anonymous gifts have no friend ID and gather under undefined, so they show up
  // with no friend.
  const earned = new Map<string | undefined, number>();
  for (const { kind, _friendId, amount } of store.earningDays.where({ _userId: user._id, month })) {
    if (kind === 'referral') earned.set(_friendId, (earned.get(_friendId) ?? 0) + amount);
  }
  const since = getEarningDayKey(Date.now() - ACTIVE_DAYS_AFTER_MESSAGE * DAY_MS);
  // Without any messages the day is '', which sorts before every date and so counts as inactive.
  const lastDayOf = ({ _id: _userId }: User) =>
    store.earningDays.where({ _userId, kind: 'messages' }, { newest: true, limit: 1 })[0]?.day ?? '';
  const isShown = createBlockedUserFilter({ store, user });
  const friends: Referral[] = [];
  for await (const friend of store.users.gently({ _refereeId: user._id })) {
    const { _id, createdAt: joinedAt = '' } = friend;
    if (!isShown({ _userId: _id })) continue;
    // Day keys like 2024-05-17 compare correctly as text. A last message exactly 30 days ago no
    // longer counts.
    const isActive = lastDayOf(friend) > since;
    friends.push({ ...getPublicProfile(friend), joinedAt, isActive, monthlyEarnings: earned.get(_id) ?? 0 });
  }
  return friends;
}

export async function summarizeReferrals(store: Store, user: User) {
  const friends = await listInvitedUsers(store, user);
  // The filter makes a new array, so sorting it below leaves the order of friends alone.
  const best = friends.filter(({ monthlyEarnings }) => monthlyEarnings > 0);
  const monthlyTop3Downline: EarningsChart['monthlyTop3Downline'] = best
    .sort((a, b) => b.monthlyEarnings - a.monthlyEarnings)
    .slice(0, 3)
    .map(({ _id: userId, username, cover, monthlyEarnings: totalEarnings }) => ({
      userId,
      username,
      cover,
      totalEarnings,
    }));
  return { activeDownline: friends.filter(({ isActive }) => isActive).length, monthlyTop3Downline };
}
