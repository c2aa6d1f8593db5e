/*
 * Connects the list of earnings transactions with its filter sheet and its details dialog. The
 * filters become request parameters on every render, so applying a new set changes what the list
 * asks for, and pressing a row stores its entry for the dialog.
 */
import { useState } from 'react';
import { PaymentHistoryScreen } from '@/components/wallet/history/PaymentHistoryScreen';
import { api } from '@/helpers/net/api';
import type { Transaction } from '@/types/wallet';
import { EarningsEntryDialog } from '../details/EarningsEntryDialog';
import { EarningsEntryRow } from '../ledger/EarningsEntryRow';
import { createEarningsHistoryParams, DEFAULT_EARNINGS_FILTERS } from './earningsHistoryFilters';
import { HistoryFilterSheet } from './HistoryFilterSheet';

/** The history contains all changes to the user's earnings, not only withdrawals. */
export function WithdrawalHistory() {
  const [filters, setFilters] = useState(DEFAULT_EARNINGS_FILTERS);
  // The sheet is mounted only while this is true, so unapplied choices are gone when it closes and
  // it reopens with the current filters.
  const [isChoosing, setChoosing] = useState(false);
  // Holds the whole entry, so the dialog needs no lookup by id; null means that no entry is
  // selected.
  const [shown, setShown] = useState<Transaction | null>(null);
  return (
    <PaymentHistoryScreen<Transaction>
      client={api}
      path="userTransactions"
      member="transactions"
      params={createEarningsHistoryParams(filters)}
      emptyText="withdrawalHistory.empty"
      renderRow={entry => <EarningsEntryRow entry={entry} place="list" onPress={setShown} />}
      onFilter={() => setChoosing(true)}
    >
      {isChoosing && <HistoryFilterSheet filters={filters} onApply={setFilters} onClose={() => setChoosing(false)} />}
      <EarningsEntryDialog entry={shown} onClose={() => setShown(null)} />
    </PaymentHistoryScreen>
  );
}
