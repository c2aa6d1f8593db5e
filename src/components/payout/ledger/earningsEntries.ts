/*
 * Holds the rules for reading an earnings transaction: its group, its status, the kind of its
 * details, its amount and its gifts. The functions only read the entry and tolerate missing
 * optional fields, so rows and dialogs can share them and reach the same answer.
 */
import { parseAmount } from '@/helpers/text/decimal';
import type { SentGifts, Transaction } from '@/types/wallet';

const COMMISSIONS = ['referral-commission', 'storyline-commission', 'partner-commission'];
const PAYOUTS = ['payout', 'payout-refund'];
const GRANTS = ['add-balance', 'deduct-balance'];

export const isCommission = ({ purposeType }: Transaction) => COMMISSIONS.includes(purposeType);
export const isPayout = ({ purposeType }: Transaction) => PAYOUTS.includes(purposeType);

/** Status of a payout; all other entries are complete. */
export function getPayoutStatus({ purposeType, metadata: { payoutId, payoutStatus } = {} }: Transaction): string {
  if (purposeType === 'payout-refund') return 'rejected';
  if (purposeType !== 'payout') return 'approved';
  // The payout id may be a plain id or the payout record itself. The record's status takes
  // precedence over the one in the metadata. The extra check is needed because typeof null is also
  // "object".
  return (typeof payoutId === 'object' && payoutId ? payoutId.status : payoutStatus) || 'pending';
}

export type EntryDetailKind = 'gift' | 'payout' | 'transfer' | 'grant' | 'earning';

/** Returns null if there are no details. */
export function getEntryDetailKind(entry: Transaction): EntryDetailKind | null {
  const { purposeType, tip, payout, adminReason, earning } = entry;
  // An empty list of tips has length 0 and counts as no details.
  if (purposeType === 'tip-receive') return tip?.tips?.length ? 'gift' : null;
  if (isPayout(entry)) return payout ? 'payout' : null;
  if (purposeType === 'transfer') return 'transfer';
  if (GRANTS.includes(purposeType)) return adminReason ? 'grant' : null;
  return isCommission(entry) && earning ? 'earning' : null;
}

export const getEntryAmountSign = ({ type }: Transaction) => (type === 'credit' ? '+' : type === 'debit' ? '-' : '');

/**
 * Drops the sign, which getEntryAmountSign derives from the type instead. An amount that parses to
 * NaN becomes 0.
 */
export const getEntryDollars = ({ amount }: Transaction) => Math.abs(parseAmount(amount)) || 0;

/**
 * A total that is missing or 0 gives way to the sum of the lines: quantities of 1 and 1 give 2,
 * and a line without a quantity adds 0.
 */
export const countSentGifts = ({ tips = [], totalQuantity }: SentGifts = {}) =>
  totalQuantity || tips.reduce((sum, { quantity = 0 }) => sum + quantity, 0);

/** Null unless the user sent exactly one gift; `gift` is missing if the catalogue no longer contains it. */
export const findSingleGift = ({ tips = [] }: SentGifts = {}) =>
  tips.length === 1 && tips[0]!.quantity === 1 ? { gift: tips[0]!._tipId } : null;
