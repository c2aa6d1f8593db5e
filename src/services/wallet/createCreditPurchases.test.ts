/*
 * Tests how purchases are followed and reported, with a fake server, order store and clock. Each
 * test scripts the answers of the server, lets the user return, close the window or reload, and
 * compares the list of messages told. The balance reload is recorded in the same list, which also
 * proves that it happens before the success message.
 */
import type { PendingPaymentOrder } from '@/helpers/wallet/pendingOrders';
import type { GatewayOrder } from '@/types/wallet';
import { createCreditPurchases } from './createCreditPurchases';

const checkout = { orderId: 'o', checkoutUrl: 'c', returnUrl: 'r', provider: 'paypal', label: 'PayPal' } as const;
const record: PendingPaymentOrder = {
  provider: 'paypal',
  productId: 'p',
  priceUsd: 5,
  rewardAmount: 500,
  userId: 'u',
  startedAt: 0,
};

/**
 * "lost" stands for a request that fails without an answer from the server.
 */
type Answer = GatewayOrder['status'] | 'lost';

/**
 * Starts with one open checkout and one unhandled order. The answers are given in turn, and the
 * last one is repeated for all later questions.
 */
function begin(...answers: Answer[]) {
  let now = 0;
  const told: string[] = [];
  const orders: Record<string, PendingPaymentOrder> = { o: { ...record } };
  const seen = { asked: 0, loading: [] as boolean[] };
  const purchases = createCreditPurchases({
    readOrder: async () => {
      seen.asked++;
      const answer = answers.length > 1 ? answers.shift()! : answers[0]!;
      if (answer === 'lost') throw new Error('lost');
      return { status: answer };
    },
    // There is no await between checking the mark and setting it, so of two simultaneous claims
    // only the first gets the order.
    claim: async id => {
      const order: Partial<PendingPaymentOrder> = orders[id] ?? {};
      if (order.handled) return null;
      orders[id] = { ...(order as PendingPaymentOrder), handled: true };
      return order;
    },
    openOrders: async () => Object.entries(orders).filter(([, { handled }]) => !handled),
    tell: what => void told.push(what),
    received: async () => void told.push('balance'),
    setLoading: on => void seen.loading.push(on),
    clock: {
      now: () => now,
      set: (run, ms) => {
        // The time jumps ahead as soon as a pause is requested and the callback runs shortly
        // after, so a minute of checking takes no real time.
        now += ms;
        setImmediate(run);
      },
      clear: () => {},
    },
  });
  purchases.open(checkout);
  // Gives checks that nobody awaits enough turns of the event loop to finish.
  const rest = async () => {
    for (let i = 0; i < 100; i++) await new Promise(setImmediate);
  };
  return { purchases, told, seen, rest };
}

const back = (status: string | null) => ({ orderId: 'o', provider: 'paypal' as const, status });

// The order status decides, not the one in the return URL: a return as CANCELLED still ends in
// success if the server says so. For PENDING the questions come at 0, 2 and 4 seconds, and the
// lost answer in between doesn't end the wait.
it.each<[string, Answer[], string[]]>([
  ['SUCCESS', ['success'], ['balance', 'success']],
  ['PENDING', ['pending', 'lost', 'success'], ['balance', 'success']],
  ['CANCELLED', ['success'], ['balance', 'success']],
  ['CANCELLED', ['cancelled'], ['cancelled']],
  ['FAILED', ['failed'], ['failed']],
])(
  'reports the result of a payment that returned as %s, after the order statuses %j',
  async (status, answers, told) => {
    const { purchases, told: heard, rest } = begin(...answers);
    await purchases.returned(back(status));
    await rest();
    expect(heard).toEqual(told);
  },
);

// Closing the window asks just once. That answer is lost, so the user is told "unsure" and the
// loading layer disappears. The background check then uses up the other answers, pausing for 2 and
// then 3 seconds, before it reports the success.
it('continues to check after the payment window was closed, without blocking the user', async () => {
  const { purchases, told, seen, rest } = begin('lost', 'pending', 'pending', 'success');
  await purchases.left();
  expect([told, seen.loading]).toEqual([['unsure'], [true, false]]);
  await rest();
  expect([told, purchases.thanked.get()]).toEqual([['unsure', 'balance', 'success'], 1]);
});

it('reports a successful payment only once, however the user returns from it', async () => {
  const { purchases, told, rest } = begin('success');
  // The first call takes the open checkout, so left() finds none. resume() still starts a check of
  // the same order, and both checks see the success, but only one can claim it.
  await Promise.all([purchases.returned(back('SUCCESS')), purchases.left(), purchases.resume('u')]);
  await purchases.returned(back('SUCCESS'));
  await rest();
  expect(told).toEqual(['balance', 'success']);
});

// An expired order is claimed as well, but an ending without payment is not reported by a
// background check.
it('reports after a reload a payment that has succeeded meanwhile, but not an expired one', async () => {
  for (const [ending, heard] of [
    ['success', ['balance', 'success']],
    ['expired', []],
  ] as const) {
    const { purchases, told, rest } = begin('pending', ending);
    // Imitates the reload, after which no checkout is open. Otherwise resume() would skip this
    // order.
    purchases.checkout.set(null);
    await purchases.resume('u');
    await rest();
    expect(told).toEqual(heard);
  }
});
