import { numberOf } from '@/helpers/text/decimal';
import { formatCredits, formatUsd } from '@/helpers/text/format';
import type { Transaction } from '@/types/wallet';

/** Creators earn dollars; everything else is credit. */
const written = (amount: number, { balanceType }: Transaction, balance?: boolean) =>
  balanceType === 'earnings' ? formatUsd(Math.abs(amount)) : formatCredits(amount, { balance });

/** What a row has changed, and what there was after it of the balance that it changed. */
export function amountsOf(row: Transaction) {
  const change = numberOf(row.amount) || 0;
  const after = numberOf(row[`${row.balanceType}BalanceAfter`]) || 0;
  return {
    isGain: change > 0,
    change: `${change > 0 ? '+' : '-'}${written(change, row)}`,
    after: `${after < 0 ? '-' : ''}${written(after, row, true)}`,
  };
}
