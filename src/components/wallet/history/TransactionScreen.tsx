/*
 * Sets up the shared credit history for transactions: where to load them, which filters to offer
 * and how to draw a row. Chosen filters pass through `paramsOf` on their way to becoming query
 * parameters.
 */
import {
  purposeTypesForGroups,
  TRANSACTION_BALANCE_TYPE_ENTRIES,
  TRANSACTION_DEFAULT_FILTERS,
  TRANSACTION_PURPOSE_GROUP_MAP,
  TRANSACTION_PURPOSE_GROUPS,
  TRANSACTION_TYPE_ENTRIES,
} from '@/constants/ledger';
import type { Transaction } from '@/types/wallet';
import { CreditHistory } from './CreditHistory';
import { createFilterOptions, type FilterSection } from './creditHistoryFilters';
import { TransactionItem } from './TransactionItem';

/**
 * Each `key` must equal the name of a field in the filters, since the selected options are read
 * and written under it. Built once at module level, as nothing here depends on props.
 */
const SECTIONS: readonly FilterSection[] = [
  {
    key: 'types',
    title: 'transaction.filter.type',
    choices: createFilterOptions(
      'transaction.types',
      TRANSACTION_TYPE_ENTRIES.map(([, type]) => type),
    ),
  },
  {
    key: 'balanceTypes',
    title: 'transaction.filter.creditType',
    choices: createFilterOptions(
      'transaction.balanceTypes',
      TRANSACTION_BALANCE_TYPE_ENTRIES.map(([, balance]) => balance),
    ),
  },
  {
    key: 'purposeGroups',
    title: 'transaction.purposeLabel',
    choices: createFilterOptions(
      'transaction.purposeGroups',
      TRANSACTION_PURPOSE_GROUPS.map(({ slug }) => slug),
    ),
  },
];

/**
 * Types and balance types go into the query as chosen. Purpose groups exist only in the filter, so
 * they are first turned into the purpose types that belong to them.
 */
export const TransactionScreen = () => (
  <CreditHistory
    path="userTransactions"
    member="transactions"
    defaultFilters={TRANSACTION_DEFAULT_FILTERS}
    sections={SECTIONS}
    paramsOf={({ types, balanceTypes, purposeGroups }) => ({
      types,
      balanceTypes,
      purposeTypes: purposeTypesForGroups(purposeGroups, TRANSACTION_PURPOSE_GROUP_MAP),
    })}
    emptyText="transaction.empty"
    renderRow={(row: Transaction) => <TransactionItem transaction={row} />}
  />
);
