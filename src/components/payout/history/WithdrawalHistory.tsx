import { useState } from 'react';
import { HistoryScreen } from '@/components/wallet/history/HistoryScreen';
import { api } from '@/helpers/net/api';
import type { Transaction } from '@/types/wallet';
import { EntryDialog } from '../details/EntryDialog';
import { EntryRow } from '../ledger/EntryRow';
import { createEarningsHistoryParams, DEFAULT_EARNINGS_FILTERS } from './earningsHistoryFilters';
import { HistoryFilterSheet } from './HistoryFilterSheet';

/** The history contains all changes to the user's earnings, not only withdrawals. */
export function WithdrawalHistory() {
  const [filters, setFilters] = useState(DEFAULT_EARNINGS_FILTERS);
  const [isChoosing, setChoosing] = useState(false);
  const [shown, setShown] = useState<Transaction | null>(null);
  return (
    <HistoryScreen<Transaction>
      client={api}
      path="userTransactions"
      member="transactions"
      params={createEarningsHistoryParams(filters)}
      emptyText="withdrawalHistory.empty"
      renderRow={entry => <EntryRow entry={entry} place="list" onPress={setShown} />}
      onFilter={() => setChoosing(true)}
    >
      {isChoosing && <HistoryFilterSheet filters={filters} onApply={setFilters} onClose={() => setChoosing(false)} />}
      <EntryDialog entry={shown} onClose={() => setShown(null)} />
    </HistoryScreen>
  );
}
