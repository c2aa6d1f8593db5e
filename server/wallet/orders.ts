/*
 * Takes a credit purchase from its start to its single final status. Orders begin as pending, and
 * completeOrder is the one place here that ends them and adds credit; expiry, cancelling, delayed
 * confirmation and the batch run all go through it. It returns a finished order unchanged, so
 * completing an order twice adds its credit once. The isSettling flag marks a payment that awaits
 * confirmation, and the steps that expire or cancel open orders pass over it.
 */
import type { GatewayOrder } from '@/types/wallet';
import { runAfterPromise, runEachAsServer } from '../../kit/background';
import type { Row } from '../../kit/row';
import type { SimulatedDelays } from '../../kit/simulatedDelays';
import type { Store } from '../collections';
import { addBoughtCredit } from '../earning/boughtCredit';
import { payInviterBonus } from '../earning/commissions';
import { credit } from '../users/ledger';
import { hasBoughtProduct, isOneTimeOffer } from './packs';
import type { CreditOrder } from './types';

const OPEN_MS = 3600_000;
const SLOW_MS = 8000;

const MAX_OPEN_ORDERS_PER_PRODUCT = 20;

export function startOrder(store: Store, order: Omit<CreditOrder, keyof Row | 'status'>): CreditOrder {
  const begun = store.orders.add({ ...order, status: 'pending' });
  const { _userId, productId } = begun;
  // The newest 20 are skipped, and the order just added is one of them. Starting a 21st therefore
  // cancels the oldest, unless that one is settling.
  const older = store.orders.where(
    { _userId, productId, status: 'pending' },
    { newest: true, skip: MAX_OPEN_ORDERS_PER_PRODUCT },
  );
  for (const { _id, isSettling } of older) if (!isSettling) completeOrder(store, _id, 'cancelled');
  return begun;
}

/** This also marks old unpaid orders as expired. */
export function getCurrentOrder(store: Store, id: string): CreditOrder {
  const order = store.orders.need(id);
  const isLate = Date.now() - Date.parse(order.createdAt!) > OPEN_MS;
  return order.status === 'pending' && !order.isSettling && isLate ? completeOrder(store, id, 'expired') : order;
}

export function completeOrder(store: Store, id: string, ending: GatewayOrder['status']): CreditOrder {
  return store.together(() => {
    const order = store.orders.need(id);
    if (order.status !== 'pending') return order;
    const { _userId, productId } = order;
    if (ending !== 'success') return store.orders.change(id, { status: ending, isSettling: false });
    // A one-time offer may have been paid in two windows. The second payment adds the credit but no bonus.
    const isAgain = isOneTimeOffer(productId) && hasBoughtProduct(store, { _id: _userId }, productId);
    // This order is still pending at this point, so the check above counts earlier purchases only.
    // Writing the success status sooner would cost every buyer of a one-time offer the bonus.
    const bonus = isAgain ? 0 : order.bonus;
    if (isOneTimeOffer(productId)) cancelOtherOpenOrders(store, order);
    const references = { _orderId: id };
    addBoughtCredit(store, _userId, order.credit, 'purchase', references);
    if (bonus > 0) credit(store, _userId, 'paid', bonus, 'purchase-bonus', references);
    // Must run before isPaying is set, because the inviter's bonus is meant for the first
    // successful purchase only.
    if (!store.users.need(_userId).isPaying) payInviterBonus(store, _userId);
    store.users.change(_userId, { isPaying: true });
    return store.orders.change(id, { status: 'success', creditedAmount: order.credit + bonus, isSettling: false });
  });
}

function cancelOtherOpenOrders(store: Store, { _id, _userId, productId }: CreditOrder) {
  for (const other of store.orders.where({ _userId, productId, status: 'pending' }))
    if (other._id !== _id && !other.isSettling) completeOrder(store, other._id, 'cancelled');
}

/** Simulates a payment that is confirmed only after the buyer has returned to the application. */
export function confirmPaymentLater({ store, pace }: { store: Store; pace: SimulatedDelays }, id: string) {
  const order = store.orders.change(id, { isSettling: true });
  if (isOneTimeOffer(order.productId)) cancelOtherOpenOrders(store, order);
  runAfterPromise(pace.wait(SLOW_MS), () => {
    // The order may have been removed during the eight seconds, and then there is nothing left to
    // complete.
    if (store.orders.get(id)) completeOrder(store, id, 'success');
  });
}

export function completePendingOrders(store: Store) {
  runEachAsServer(store.orders.ids({ isSettling: true }), id => completeOrder(store, id, 'success'));
}
