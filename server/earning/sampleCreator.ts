import type { Store } from '../collections';
import { getGiftValueUsd } from '../feeds/giftLeaderboard';
import { SAMPLE_CREATOR } from '../identity/samplePopup';
import type { Account } from '../identity/types';
import { CREATOR_SHARE_OF_GIFT } from '../seed/earnings';
import { sampleGiftRecords } from '../seed/gifts';
import { userId } from '../seed/people';
import { addDailyEarnings, credit } from '../users/ledger';
import type { User } from '../users/types';
import { createCommissionId } from './commissions';

/** Initial balances for trying out paid features, in units of 100 credits. */
const BALANCES = { free: 10, paid: 5 } as const;

/**
 * One of the sample accounts belongs to a creator of the sample stories. Users who choose it get the creator's works
 * and earnings, and some credit.
 */
export function findSampleCreatorOfAccount(store: Store, { _id: uid, providers }: Account): User | undefined {
  const creator = store.users.get(userId(SAMPLE_CREATOR.username));
  const isChosen = providers.some(({ rawId }) => rawId === SAMPLE_CREATOR.email);
  if (!isChosen || !creator || store.accounts.get(creator.uid)) return undefined;
  const now = new Date().toISOString();
  store.accounts.change(uid, { _userId: creator._id });
  store.users.change(creator._id, { uid, welcomedAt: now, sisterWelcomeSeenAt: now });
  for (const balance of ['free', 'paid'] as const) credit(store, creator._id, balance, BALANCES[balance], 'register');
  keepPast(store, creator._id);
  return store.users.need(creator._id);
}

/**
 * The history of other sample users is generated again at each start. This stores the creator's history permanently,
 * with matching ledger entries.
 */
function keepPast(store: Store, _userId: string) {
  for (const { _id } of store.tallies.where({ _userId })) store.tallies.change(_id, {});
  const days = store.earningDays.where({ _userId }).map(({ _id }) => store.earningDays.change(_id, {}));
  const own = new Set(days.map(({ _storylineId }) => _storylineId));

  const commissions = (['storyline', 'referral'] as const).flatMap(kind => {
    const sums = new Map<string, { at: string; amount: number }>();
    for (const { day, amount, createdAt: at = '' } of days.filter(one => one.kind === kind)) {
      sums.set(day, { at, amount: (sums.get(day)?.amount ?? 0) + amount });
    }
    return [...sums].map(([day, { at, amount }]) => ({
      at,
      book: () =>
        addDailyEarnings(store, _userId, createCommissionId(day, kind, _userId), amount, `${kind}-commission`, day),
    }));
  });
  const gifts = sampleGiftRecords
    .filter(({ _storylineId }) => own.has(_storylineId))
    .map(gift => ({
      at: gift.createdAt!,
      book: () =>
        credit(store, _userId, 'earnings', CREATOR_SHARE_OF_GIFT * getGiftValueUsd(gift), 'tip-receive', {
          _storylineId: gift._storylineId,
          _giftIds: gift._id,
        }),
    }));
  for (const { at, book } of [...commissions, ...gifts].sort((a, b) => a.at.localeCompare(b.at))) {
    store.transactions.change(book()._id, { createdAt: at, updatedAt: at });
  }
}
