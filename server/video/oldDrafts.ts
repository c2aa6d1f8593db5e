import { runEachWithPauses } from '../../kit/background';
import type { Store } from '../collections';
import { notify } from '../notifications/notify';
import { credit } from '../users/ledger';

type Services = Parameters<typeof notify>[0];

/** Version of the database before and after this migration. */
const [BEFORE, REFUNDED] = [14, 15];

/**
 * Migration: drafts of the old video model can't be rendered in full size any more. Their price is refunded once, the
 * owners get a notice, and the drafts count as expired. The files stay.
 */
export async function refundOldDrafts(services: Services, startedAt: string) {
  const { media, database } = services.store;
  if (!database.isOpen || database.version !== BEFORE) return;
  await runEachWithPauses(
    media.ids({ type: 'video' }),
    () => database.isOpen,
    id => services.store.together(() => refund(services, id, startedAt)),
  );
  if (database.isOpen) database.version = REFUNDED;
}

function refund(services: Services, id: string, startedAt: string) {
  const { store } = services;
  const draft = store.media.get(id);
  const { isDraft, url, createdAt = '', draftExpiresAt = '9999', _userId, _videoGenUsageId } = draft ?? {};
  if (!isDraft || !url || createdAt >= startedAt || draftExpiresAt <= startedAt || hasFullSizeVideo(store, id)) return;
  store.media.change(id, { draftExpiresAt: startedAt });
  const user = store.users.get(_userId);
  const paid = store.transactions.where({ _usageId: _videoGenUsageId, type: 'debit' });
  if (!user || !_videoGenUsageId || !paid.length) return;
  for (const { balanceType, amount, purposeType } of paid)
    credit(store, user._id, balanceType, amount, purposeType, { _usageId: _videoGenUsageId });
  notify(services, user, {
    category: 'video-generation',
    type: 'creation',
    title: 'A video draft was refunded',
    body: 'Videos are made in a new way, so this draft can no longer be rendered at 1080p. You got back what it cost, and the draft stays in your gallery.',
    data: { link: `/creation/video-gallery?openMediaId=${id}` },
  });
}

function hasFullSizeVideo(store: Store, draftId: string) {
  const final = store.media.get(store.media.get(draftId)?._finalMediaId);
  return Boolean(final && !final.failed);
}
