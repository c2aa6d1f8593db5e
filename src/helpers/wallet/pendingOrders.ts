import AsyncStorage from '@react-native-async-storage/async-storage';
import type { PaymentProvider } from '@/types/wallet';

/** A payment that was begun on this device, and what it is for. */
export interface PendingOrder {
  provider: PaymentProvider;
  productId: string;
  priceUsd: number;
  /** In credits as they are shown. */
  rewardAmount: number;
  userId: string;
  startedAt: number;
  /** Somebody has been told, or is being told, how it ended. */
  handled?: boolean;
}

type Orders = Record<string, PendingOrder>;

const KEY = 'pending_orders';
/** Whatever is not paid by then has expired. */
const KEPT_MS = 24 * 3600_000;

const read = async (): Promise<Orders> => {
  try {
    return JSON.parse((await AsyncStorage.getItem(KEY)) ?? '{}');
  } catch {
    return {};
  }
};

let last: Promise<unknown> = Promise.resolve();
/** One change after the other; they outlive a reload and are the same in every tab. */
function change<T>(work: (orders: Orders) => T): Promise<T> {
  const next = last.then(async () => {
    const orders = await read();
    const result = work(orders);
    await AsyncStorage.setItem(KEY, JSON.stringify(orders)).catch(() => {});
    return result;
  });
  last = next.catch(() => {});
  return next;
}

export const rememberOrder = (orderId: string, order: PendingOrder) =>
  change(orders => {
    for (const [id, { startedAt }] of Object.entries(orders)) {
      if (order.startedAt - startedAt > KEPT_MS) delete orders[id];
    }
    orders[orderId] = order;
  });

/** Whoever asks first tells how the order ended; null for all others. One that began elsewhere is known by its id alone. */
export const claimRevenueMonsterReturn = (orderId: string) =>
  change((orders): Partial<PendingOrder> | null => {
    const order: Partial<PendingOrder> = Object.hasOwn(orders, orderId) ? orders[orderId]! : {};
    if (order.handled) return null;
    orders[orderId] = { startedAt: Date.now(), ...order, handled: true } as PendingOrder;
    return order;
  });

/** What may still be paid: nobody knows yet how it ended. */
export const openOrders = async (userId: string) =>
  Object.entries(await read()).filter(
    ([, order]) => !order.handled && order.userId === userId && Date.now() - order.startedAt < KEPT_MS,
  );
