import type { Reservation, Transaction, TransactionUsage } from '../wallet';

/** What the calls about somebody's credit and earnings answer. */
export interface LedgerAnswers {
  'GET userTransactions': { transactions: Transaction[]; totalPages: number };
  'GET userTransactions/:transactionId/usages': { usages: TransactionUsage[] };
  'GET userReservations': { reservations: Reservation[]; totalPages: number };
}
