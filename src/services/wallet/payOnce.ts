import { type Clock, systemClock } from '@/helpers/flow/clock';
import { asApiError } from '@/helpers/net/apiTypes';
import { parseAmount } from '@/helpers/text/decimal';
import type { Transaction } from '@/types/wallet';

export interface BalancePayment {
  userId: string;
  /** The transaction type, such as "tip-send". */
  purpose: string;
  /** Amount in base units (1 is 100 credits); negative when credit is spent. */
  amount: number;
  /** Description of what is paid for. It distinguishes payments with the same amount. */
  what: string;
}

export interface UnconfirmedPayment extends BalancePayment {
  /** Ids of the transactions that existed before this payment. */
  known: string[];
}

interface Options {
  readRows: (purpose: string) => Promise<readonly Transaction[]>;
  memory: {
    read: (purpose: string) => Promise<UnconfirmedPayment | null>;
    write: (purpose: string, payment: UnconfirmedPayment | null) => Promise<unknown>;
  };
  clock?: Clock;
}

/**
 * Result of a payment. "earlier": nothing was paid now, because an earlier payment has succeeded although its response
 * was lost. "unknown": there was no response, and no transaction was found yet.
 */
export type PaymentResult = { how: 'now' } | { how: 'earlier'; isSame: boolean } | { how: 'unknown' };

/** Delays between the checks of the transactions; the last ones are for slow servers. */
const LOOKS_AFTER_MS = [0, 2000, 4000, 8000];

const isResultUnknown = (status: number | undefined) => !status || [408, 502, 504].includes(status);

/** If the response is lost, the transactions are checked, so that a retry doesn't pay twice. */
export function createIdempotentPaymentRunner({ readRows, memory, clock = systemClock }: Options) {
  const pause = (ms: number) => new Promise<void>(resolve => void clock.set(resolve, ms));
  const isIn = (rows: readonly Transaction[], { amount, known }: UnconfirmedPayment) =>
    rows.some(row => !known.includes(row._id) && Math.abs(parseAmount(row.amount) - amount) < 1e-6);

  /** Resolves to null if the transactions can't be loaded. */
  async function isPaid(payment: UnconfirmedPayment, status: number | undefined) {
    for (const wait of isResultUnknown(status) ? LOOKS_AFTER_MS : [0]) {
      if (wait) await pause(wait);
      const rows = await readRows(payment.purpose).catch(() => null);
      if (!rows) return null;
      if (isIn(rows, payment)) return true;
    }
    return false;
  }

  async function pay(payment: BalancePayment, send: () => Promise<unknown>): Promise<PaymentResult> {
    const { purpose, userId, what } = payment;
    const rows = await readRows(purpose);
    const last = await memory.read(purpose);
    if (last?.userId === userId && isIn(rows, last)) {
      await memory.write(purpose, null);
      return { how: 'earlier', isSame: last.what === what };
    }
    const open = { ...payment, known: rows.map(({ _id }) => _id) };
    await memory.write(purpose, open);
    try {
      await send();
    } catch (error) {
      const { status } = asApiError(error);
      const isRefused = !isResultUnknown(status) && status! < 500;
      const arrived = !isRefused && (await isPaid(open, status));
      if (!arrived) {
        if (isResultUnknown(status) || arrived === null) return { how: 'unknown' };
        await memory.write(purpose, null);
        throw error;
      }
    }
    await memory.write(purpose, null);
    return { how: 'now' };
  }

  const underway = new Map<string, Promise<PaymentResult>>();

  return {
    /** Rejects if the server refuses the payment. Equal calls during a payment share its result. */
    pay(payment: BalancePayment, send: () => Promise<unknown>): Promise<PaymentResult> {
      const name = JSON.stringify([payment.userId, payment.purpose, payment.what, payment.amount]);
      const paid = underway.get(name) ?? pay(payment, send).finally(() => underway.delete(name));
      underway.set(name, paid);
      return paid;
    },

    /** Whether an open payment, for example after a reload, has succeeded. Each one is reported only once. */
    async hasArrived(purpose: string, userId: string) {
      const last = await memory.read(purpose);
      if (last?.userId !== userId || !isIn(await readRows(purpose), last)) return false;
      await memory.write(purpose, null);
      return true;
    },
  };
}
