import AsyncStorage from '@react-native-async-storage/async-storage';
import type { PaymentProvider } from '@/types/wallet';

export interface PendingPaymentOrder {
  provider: PaymentProvider;
  productId: string;
  priceUsd: number;
  /** Number of credits that the user buys. */
  rewardAmount: number;
  userId: string;
  startedAt: number;
  /** The result of this payment was already shown to the user, or is about to be shown. */
  handled?: boolean;
}

type Orders = Record<string, PendingPaymentOrder>;

const KEY = 'pending_orders';
const MAX_ORDER_AGE_MS = 24 * 3600_000;

const read = async (): Promise<Orders> => {
  try {
    return JSON.parse((await AsyncStorage.getItem(KEY)) ?? '{}');
  } catch {
    return {};
  }
};

let last: Promise<unknown> = Promise.resolve();
function updateOrdersOneByOne<T>(work: (orders: Orders) => T): Promise<T> {
  const next = last.then(async () => {
    const orders = await read();
    const result = work(orders);
    await AsyncStorage.setItem(KEY, JSON.stringify(orders)).catch(() => {});
    return result;
  });
  last = next.catch(() => {});
  return next;
}

export const storePendingOrder = (orderId: string, order: PendingPaymentOrder) =>
  updateOrdersOneByOne(orders => {
    for (const [id, { startedAt }] of Object.entries(orders)) {
      if (order.startedAt - startedAt > MAX_ORDER_AGE_MS) delete orders[id];
    }
    orders[orderId] = order;
  });

/**
 * Resolves to the order for the first caller, who must show its result, and to null for all others. For orders from
 * another device, only the ID is known.
 */
export const claimRevenueMonsterReturn = (orderId: string) =>
  updateOrdersOneByOne((orders): Partial<PendingPaymentOrder> | null => {
    const order: Partial<PendingPaymentOrder> = Object.hasOwn(orders, orderId) ? orders[orderId]! : {};
    if (order.handled) return null;
    orders[orderId] = { startedAt: Date.now(), ...order, handled: true } as PendingPaymentOrder;
    return order;
  });

export const loadPendingOrders = async (userId: string) =>
  Object.entries(await read()).filter(
    ([, order]) => !order.handled && order.userId === userId && Date.now() - order.startedAt < MAX_ORDER_AGE_MS,
  );
