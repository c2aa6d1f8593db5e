/*
 * Connects the idempotent payment runner to this application for payments made from the user's
 * balance. It supplies the server's transaction list and a place on the device where an
 * unconfirmed payment is remembered for each purpose.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { PAGE_SIZE_MD } from '@/constants/lists';
import { table } from '@/constants/table';
import { globalApi } from '@/helpers/net/api';
import { createIdempotentPaymentRunner, type UnconfirmedPayment } from './payOnce';

const keyOf = (purpose: string) => `open_payment_${purpose}`;

/** The server uses the same transaction type for converted earnings and for credit from the sister edition. */
export const CONVERSION_TRANSACTION_TYPE = 'conversion';
/**
 * These purposes are paid from earnings, and the server may list them under another type: a
 * conversion appears as a transfer. Others are looked up by their own name among the free and paid
 * balances.
 */
const FROM_EARNINGS: Readonly<Record<string, { purposeTypes: string[] } | undefined>> = table({
  payout: { purposeTypes: ['payout'] },
  [CONVERSION_TRANSACTION_TYPE]: { purposeTypes: ['transfer'] },
});

export const balancePaymentRunner = createIdempotentPaymentRunner({
  async readRows(purpose) {
    const rows = FROM_EARNINGS[purpose]
      ? { ...FROM_EARNINGS[purpose], balanceTypes: ['earnings'] }
      : { purposeTypes: [purpose], balanceTypes: ['free', 'paid'] };
    const params = { page: 1, pageSize: PAGE_SIZE_MD, sort: 'desc', ...rows };
    const { data } = await globalApi.get('userTransactions', { params });
    // Rows marked as coming from earnings are left out, and a missing list counts as empty.
    return data?.transactions?.filter(({ metadata }) => !metadata?.fromEarnings) ?? [];
  },
  memory: {
    async read(purpose) {
      try {
        return JSON.parse((await AsyncStorage.getItem(keyOf(purpose))) ?? 'null') as UnconfirmedPayment | null;
      } catch {
        // Unreadable or damaged storage is treated like no remembered payment.
        return null;
      }
    },
    // Passing no payment deletes the entry. A storage error is ignored, so the returned promise
    // doesn't reject for it.
    write: (purpose, payment) =>
      (payment
        ? AsyncStorage.setItem(keyOf(purpose), JSON.stringify(payment))
        : AsyncStorage.removeItem(keyOf(purpose))
      ).catch(() => {}),
  },
});
