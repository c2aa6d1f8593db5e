/*
 * Checks the refund of open drafts on a store in memory, with four paid drafts of which one
 * qualifies. The refund runs twice, so the balance and the notifications show whether it repeats
 * itself.
 */
import { openStore } from '../collections';
import { createLiveDocumentStore } from '../documents/documents';
import { refundOldDrafts } from './oldDrafts';

const START = '2027-01-02T00:00:00.000Z';

test('open drafts of the former video model are refunded once, and then expire', async () => {
  const store = openStore(null);
  const { _id } = store.users.add({ uid: 'ada', username: 'ada', freeBalance: 1, paidBalance: 1 } as never);
  const draft = (row: object) =>
    store.media.add({ _userId: _id, type: 'video', url: 'media://a.webm', isDraft: true, ...row } as never)._id;
  const paidFor = (_usageId: string) =>
    store.transactions.add({ _userId: _id, _usageId, type: 'debit', balanceType: 'free', amount: 0.25 } as never);
  for (const usage of ['open', 'new', 'expired', 'rendered']) paidFor(usage);
  const before = { createdAt: '2027-01-01T00:00:00.000Z' };
  // Only this draft is older than the start, unexpired and not yet rendered. Each of the others
  // fails one of these conditions.
  const open = draft({ ...before, _videoGenUsageId: 'open' });
  const fresh = draft({ createdAt: '2027-01-03T00:00:00.000Z', _videoGenUsageId: 'new' });
  draft({ ...before, _videoGenUsageId: 'expired', draftExpiresAt: '2026-12-31' });
  draft({ ...before, _videoGenUsageId: 'rendered', _finalMediaId: fresh });

  const services = { store, documents: createLiveDocumentStore(store) };
  // Set again before the second run, so that both runs begin from the same version.
  store.database.version = 14;
  await refundOldDrafts(services, START);
  store.database.version = 14;
  await refundOldDrafts(services, START);

  // One debit of 0.25 comes back: 1 + 0.25 = 1.25. A repeated refund would give 1.5.
  expect(store.users.need(_id).freeBalance).toBe(1.25);
  expect(store.notifications.where({ _userId: _id })).toHaveLength(1);
  // The refunded draft keeps its video and gets the start time as its expiry.
  expect(store.media.need(open)).toMatchObject({ url: 'media://a.webm', draftExpiresAt: START });
  expect(store.media.need(fresh).draftExpiresAt).toBeUndefined();
});
