/*
 * Limits and pays for watched ads. Each ad is a task: `startRewardedAd` adds it without steps, and
 * `rewardWatchedAd` completes its step 0, which marks it as seen. `getAdWatchStatus` counts the
 * seen ones within a moving window, so no counter has to be reset.
 */
import { MAX_BALANCE_FOR_AD_REWARDS } from '@/constants/money';
import type { AdWatchStatus } from '@/types/earn';
import { newId } from '../../kit/collection';
import { ApiError } from '../../kit/errors';
import { requireOwner } from '../../kit/lists';
import type { Store } from '../collections';
import { subtractReservedCredit } from '../users/balance';
import type { User } from '../users/types';
import { completeTaskStep } from './tasks';
import type { RewardTask } from './types';

/** Reward for one ad, in credits as the user sees them. */
const REWARD = 0.2;
const LIMIT = 5;
const HOURS = 24;
const WINDOW_MS = HOURS * 3600_000;

const isSeen = ({ steps }: RewardTask) => Boolean(steps[0]);

export function getAdWatchStatus(store: Store, { _id: _userId }: User, now = Date.now()): AdWatchStatus {
  // One row more than the limit, because `startRewardedAd` leaves at most one unseen ad. The
  // window runs from the start of an ad, not from its reward.
  const seen = store.tasks
    .where({ _userId, kind: 'ad' }, { newest: true, limit: LIMIT + 1 })
    .filter(task => isSeen(task) && now - Date.parse(task.createdAt!) < WINDOW_MS);
  const remainingAds = Math.max(0, LIMIT - seen.length);
  // A place becomes free when the fifth newest seen ad leaves the window. If it was started 23
  // hours ago, that is in 3600 seconds.
  const opensAt = remainingAds ? now : Date.parse(seen[LIMIT - 1]!.createdAt!) + WINDOW_MS;
  return {
    canWatchAd: remainingAds > 0,
    secondsUntilNextAd: Math.ceil((opensAt - now) / 1000),
    limit: LIMIT,
    remainingAds,
    timeWindow: { hours: HOURS },
  };
}

export function startRewardedAd(store: Store, user: User) {
  if (!getAdWatchStatus(store, user).canWatchAd)
    throw new ApiError(403, 'You have watched all ads for today. Please try again later.');
  // Ads that were started but not finished are replaced, so they don't pile up.
  for (const left of store.tasks.where({ _userId: user._id, kind: 'ad' }, { newest: true, limit: LIMIT })) {
    if (!isSeen(left)) store.tasks.remove(left._id);
  }
  const adId = newId();
  store.tasks.add({ _id: adId, _userId: user._id, kind: 'ad', about: adId, name: 'Watching an ad', steps: {} });
  return { adId };
}

export function rewardWatchedAd(services: Parameters<typeof completeTaskStep>[0], user: User, adId: string) {
  const ad = requireOwner(services.store.tasks.need(adId), user);
  // A repeated report is ignored and pays nothing more.
  if (isSeen(ad)) return;
  const isPaid = subtractReservedCredit(user, 'free') < MAX_BALANCE_FOR_AD_REWARDS;
  // With too much free credit the ad is still completed, for 0, and so uses up one of the places.
  const reward = isPaid ? REWARD : 0;
  completeTaskStep(services, adId, 0, { state: 'paid', reward });
}
