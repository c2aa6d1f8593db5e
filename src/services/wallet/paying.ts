/*
 * Supplies `createPayOnce` with the user's transactions from the server and with a memory in
 * AsyncStorage, so an open payment outlives a restart of the app.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { PAGE_SIZE_MD } from '@/constants/lists';
import { globalApi } from '@/helpers/net/api';
import type { Transaction } from '@/types/wallet';
import { createPayOnce, type OpenPayment } from './payOnce';

/**
 * One key for each purpose, so a new open payment replaces the previous one with the same purpose.
 */
const keyOf = (purpose: string) => `open_payment_${purpose}`;

/** What this device pays from credit without an order of its own. */
export const paying = createPayOnce({
  // Reads only the first page, in descending order. A failed request rejects, while a response
  // without transactions counts as an empty list.
  async readRows(purpose) {
    const params = { page: 1, pageSize: PAGE_SIZE_MD, sort: 'desc', purposeTypes: [purpose] };
    const { data } = await globalApi.get<{ transactions?: Transaction[] } | undefined>('userTransactions', { params });
    return data?.transactions ?? [];
  },
  memory: {
    async read(purpose) {
      try {
        return JSON.parse((await AsyncStorage.getItem(keyOf(purpose))) ?? 'null') as OpenPayment | null;
      } catch {
        // Unreadable content counts as no open payment.
        return null;
      }
    },
    // Null deletes the entry. Storage errors are ignored, so they don't stop a payment.
    write: (purpose, payment) =>
      (payment
        ? AsyncStorage.setItem(keyOf(purpose), JSON.stringify(payment))
        : AsyncStorage.removeItem(keyOf(purpose))
      ).catch(() => {}),
  },
});
