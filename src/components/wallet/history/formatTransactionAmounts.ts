/*
 * Turns a transaction's raw amounts into signed display texts and a flag for gains.
 */
import { parseAmount } from '@/helpers/text/decimal';
import { formatCredits, formatUsd } from '@/helpers/text/format';
import type { Transaction } from '@/types/wallet';

/** Earnings are in dollars, all other amounts in credits. */
const written = (amount: number, { balanceType }: Transaction, balance?: boolean) =>
  balanceType === 'earnings' ? formatUsd(Math.abs(amount)) : formatCredits(amount, { balance });

export function formatTransactionAmounts(row: Transaction) {
  const change = parseAmount(row.amount) || 0;
  // The field name is built from the balance type: 'earnings' reads `earningsBalanceAfter`. A
  // value that parses to NaN or null counts as 0.
  const after = parseAmount(row[`${row.balanceType}BalanceAfter`]) || 0;
  return {
    isGain: change > 0,
    change: `${change > 0 ? '+' : '-'}${written(change, row)}`,
    after: `${after < 0 ? '-' : ''}${written(after, row, true)}`,
  };
}
