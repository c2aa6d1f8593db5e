import { type Clock, systemClock } from '@/helpers/flow/clock';
import { asApiError } from '@/helpers/net/apiTypes';
import { numberOf } from '@/helpers/text/decimal';
import type { Transaction } from '@/types/wallet';

/** What is being paid, and how the ledger will show it. */
export interface Payment {
  userId: string;
  /** The ledger's word for it, such as "tip-send". */
  purpose: string;
  /** In base units, below zero where credit goes. */
  amount: number;
  /** Tells this payment from another of the same amount. */
  what: string;
}

/** A payment of which nobody knows yet whether it went through. */
export interface OpenPayment extends Payment {
  /** The rows that were there before it. */
  known: string[];
}

interface Options {
  /** The newest rows that the ledger has for a purpose. */
  readRows: (purpose: string) => Promise<readonly Transaction[]>;
  /** Where open payments outlive a reload. */
  memory: {
    read: (purpose: string) => Promise<OpenPayment | null>;
    write: (purpose: string, payment: OpenPayment | null) => Promise<unknown>;
  };
  clock?: Clock;
}

/**
 * "earlier": this time nothing was paid, since one whose answer was lost did go through; perhaps this very one.
 * "unknown": no answer came, and the ledger has no such row so far.
 */
export type Paid = { how: 'now' } | { how: 'earlier'; isSame: boolean } | { how: 'unknown' };

/** The last looks are for a server that is slow to do what it was asked. */
const LOOKS_AFTER_MS = [0, 2000, 4000, 8000];

/** Neither the server nor a proxy before it has said how it ended. */
const isLost = (status: number | undefined) => !status || [408, 502, 504].includes(status);

/** Pays, and asks the ledger when no answer comes: whoever presses again must not pay again. */
export function createPayOnce({ readRows, memory, clock = systemClock }: Options) {
  const pause = (ms: number) => new Promise<void>(resolve => void clock.set(resolve, ms));
  const isIn = (rows: readonly Transaction[], { amount, known }: OpenPayment) =>
    rows.some(row => !known.includes(row._id) && Math.abs(numberOf(row.amount) - amount) < 1e-6);

  /** Null where the ledger does not say. */
  async function isPaid(payment: OpenPayment, status: number | undefined) {
    for (const wait of isLost(status) ? LOOKS_AFTER_MS : [0]) {
      if (wait) await pause(wait);
      const rows = await readRows(payment.purpose).catch(() => null);
      if (!rows) return null;
      if (isIn(rows, payment)) return true;
    }
    return false;
  }

  async function pay(payment: Payment, send: () => Promise<unknown>): Promise<Paid> {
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
      const isRefused = !isLost(status) && status! < 500;
      const arrived = !isRefused && (await isPaid(open, status));
      if (!arrived) {
        if (isLost(status) || arrived === null) return { how: 'unknown' };
        await memory.write(purpose, null);
        throw error;
      }
    }
    await memory.write(purpose, null);
    return { how: 'now' };
  }

  const underway = new Map<string, Promise<Paid>>();

  return {
    /** Rejects with the refusal when nothing was paid. Whoever presses twice pays once: both presses hear how it ended. */
    pay(payment: Payment, send: () => Promise<unknown>): Promise<Paid> {
      const name = JSON.stringify([payment.userId, payment.purpose, payment.what, payment.amount]);
      const paid = underway.get(name) ?? pay(payment, send).finally(() => underway.delete(name));
      underway.set(name, paid);
      return paid;
    },

    /** Whether one that was left open, as by a reload, went through. It is told once. */
    async hasArrived(purpose: string, userId: string) {
      const last = await memory.read(purpose);
      if (last?.userId !== userId || !isIn(await readRows(purpose), last)) return false;
      await memory.write(purpose, null);
      return true;
    },
  };
}
