import type { TFunction } from 'i18next';
import type { Transaction } from '@/types/wallet';
import { getEntryDetailKind, getPayoutStatus } from './earningsEntries';
import { getLedgerEntryAppearance } from './getLedgerEntryAppearance';

/**
 * Returns the key followed by the inserted values, separated by spaces. A batch of 3 gifts thus
 * gives "withdrawal.tip.batchOfGifts 3", which proves both the key and the number.
 */
const t = ((key: string, values: object = {}) => [key, ...Object.values(values)].join(' ')) as unknown as TFunction;
/**
 * The cast allows incomplete transactions, so a case also shows what happens when the other fields
 * are missing.
 */
const entry = (purposeType: string, more: Partial<Transaction> = {}) => ({ purposeType, ...more }) as Transaction;
/**
 * Creates one tip line for each quantity: tip(3) is one line of three gifts, tip(1, 1) two lines
 * of one.
 */
const tip = (...quantities: number[]) => ({
  tips: quantities.map(quantity => ({ quantity, _tipId: { _id: 'q', name: 'Quill' } })),
});

// The first case has two conflicting statuses, and the one in the payout record wins. A refund
// stays rejected even if its metadata say approved, and a transfer counts as approved without any
// metadata.
test.each([
  ['approved', entry('payout', { metadata: { payoutId: { status: 'approved' }, payoutStatus: 'pending' } })],
  ['processing', entry('payout', { metadata: { payoutId: 'x', payoutStatus: 'processing' } })],
  ['pending', entry('payout')],
  ['rejected', entry('payout-refund', { metadata: { payoutStatus: 'approved' } })],
  ['approved', entry('transfer')],
])('the status of a payout is %s, taken from its own record first', (status, row) => {
  expect(getPayoutStatus(row)).toBe(status);
});

// Most kinds appear both with and without the data they need, as the purpose type alone is not
// enough for them. A transfer needs no more than its type.
test.each([
  ['gift', entry('tip-receive', { tip: tip(1) })],
  [null, entry('tip-receive', { tip: { tips: [] } })],
  [null, entry('tip-send', { tip: tip(1) })],
  ['payout', entry('payout-refund', { payout: { status: 'rejected' } })],
  [null, entry('payout')],
  ['transfer', entry('transfer')],
  ['grant', entry('deduct-balance', { adminReason: 'Twice' })],
  [null, entry('add-balance')],
  ['earning', entry('partner-commission', { earning: { type: 'partner' } })],
  [null, entry('storyline-commission')],
])('chooses the details dialog "%s" for an entry', (kind, row) => {
  expect(getEntryDetailKind(row)).toBe(kind);
});

// Only a single gift is named in the title. Three of one gift and two lines of one both count as a
// batch, and a tip without gift data gets a general title.
test.each([
  ['Quill withdrawal.tip.fromUser', entry('tip-receive', { tip: tip(1) })],
  [
    'withdrawal.tip.batchOfGifts 3 withdrawal.tip.anonymous',
    entry('tip-receive', { tip: tip(3), metadata: { anonymous: true } }),
  ],
  ['withdrawal.tip.batchOfGifts 2 withdrawal.tip.fromUser', entry('tip-receive', { tip: tip(1, 1) })],
  ['withdrawal.tip.genericGift withdrawal.tip.fromUser', entry('tip-receive')],
  [
    'withdrawalHistory.commission.storylineWithTitle Tides',
    entry('storyline-commission', { storyline: { title: 'Tides' } }),
  ],
  ['withdrawalHistory.commission.partner', entry('partner-commission', { storyline: { title: '' } })],
  ['withdrawalHistory.dailyPayoutReceived', entry('payout', { metadata: { payoutStatus: 'processing' } })],
  // Unknown types are not treated as payouts.
  ['Summer Prize', entry('summer-prize')],
])('gives a ledger entry the title %j', (title, row) => {
  expect(getLedgerEntryAppearance(row, 'list', t).title).toBe(title);
});
