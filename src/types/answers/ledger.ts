/*
 * Types the responses of the wallet lists; transactions and reservations come in pages, the usages
 * of a transaction do not.
 */
import type { Reservation, Transaction, TransactionUsage } from '../wallet';

export interface LedgerAnswers {
  'GET userTransactions': { transactions: Transaction[]; totalPages: number };
  'GET userTransactions/:transactionId/usages': { usages: TransactionUsage[] };
  'GET userReservations': { reservations: Reservation[]; totalPages: number };
}
