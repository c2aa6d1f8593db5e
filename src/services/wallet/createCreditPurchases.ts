import { type Clock, systemClock } from '@/helpers/flow/clock';
import { createObservable } from '@/helpers/flow/observable';
import { asApiError } from '@/helpers/net/apiTypes';
import { type CheckoutReturnParams, parsePaymentProvider, type StartedCheckout } from '@/helpers/wallet/checkout';
import type { PendingPaymentOrder } from '@/helpers/wallet/pendingOrders';
import type { GatewayOrder, PaymentProvider } from '@/types/wallet';

export interface CheckoutInProgress extends StartedCheckout {
  /** Name of the payment method. */
  label: string;
}

export type PurchaseOutcome =
  | 'success'
  | 'partial'
  | 'processing'
  /** The payment is not confirmed yet; if the user has paid, they will still get their credit. */
  | 'unsure'
  | 'cancelled'
  | 'failed'
  /** The server doesn't know this payment, or it belongs to another user. */
  | 'unknown';

interface Options {
  readOrder: (orderId: string, provider: PaymentProvider) => Promise<GatewayOrder>;
  claim: (orderId: string) => Promise<Partial<PendingPaymentOrder> | null>;
  openOrders: (userId: string) => Promise<[string, PendingPaymentOrder][]>;
  /** Shows the result or the current state of an order. */
  tell: (what: PurchaseOutcome, order: FinishedPurchase) => void;
  /** Reloads the balance before the success message is shown. */
  received: (order: FinishedPurchase) => Promise<unknown>;
  setLoading: (on: boolean) => void;
  clock?: Clock;
}

export interface FinishedPurchase extends Partial<PendingPaymentOrder> {
  provider: PaymentProvider;
  creditedAmount?: number;
}

const ASK_MS = 2000;
/**
 * How long the loading layer waits for a confirmation. It is short for cryptocurrencies, which take much longer anyway.
 */
const TIMEOUT_MS = { 'revenue-monster': 60_000, paypal: 60_000, nowpayments: 10_000 };
const MAX_BACKGROUND_CHECK_MS = 3600_000;
const LONGEST_PAUSE_MS = 30_000;

const REFUSED = [400, 403, 404];

function endingOf({ status }: GatewayOrder): PurchaseOutcome {
  if (status === 'success' || status === 'partial' || status === 'unknown') return status;
  return status === 'cancelled' || status === 'expired' ? 'cancelled' : 'failed';
}

/**
 * The result is shown only once, whether the user returns through the payment provider, by closing the window, or after
 * a reload.
 */
export function createCreditPurchases({ clock = systemClock, ...options }: Options) {
  const checkout = createObservable<CheckoutInProgress | null>(null);
  /** Number of successful purchases since the application was started. */
  const thanked = createObservable(0);
  const followed = new Set<string>();
  const pause = (ms: number) => new Promise<void>(resolve => void clock.set(resolve, ms));

  const loadOrderOrNull = (orderId: string, provider: PaymentProvider): Promise<GatewayOrder | null> =>
    options
      .readOrder(orderId, provider)
      .catch((error): GatewayOrder | null =>
        REFUSED.includes(asApiError(error).status ?? 0) ? { status: 'unknown' } : null,
      );

  async function askFor(ms: number, orderId: string, provider: PaymentProvider) {
    const until = clock.now() + ms;
    while (true) {
      const order = await loadOrderOrNull(orderId, provider);
      if ((order && order.status !== 'pending') || clock.now() >= until) return order;
      await pause(ASK_MS);
    }
  }

  /**
   * Only the first check that sees the end of an order reports it. Unpaid orders are not reported in the background.
   */
  async function end(
    orderId: string,
    provider: PaymentProvider,
    order: GatewayOrder,
    { isAwaited }: { isAwaited: boolean },
  ) {
    const claimed = await options.claim(orderId);
    const how = endingOf(order);
    if (!claimed || (!isAwaited && (how === 'cancelled' || how === 'unknown'))) return;
    const finished = { ...claimed, provider, creditedAmount: order.creditedAmount };
    if (how === 'success') await options.received(finished);
    options.tell(how, finished);
    if (how === 'success') thanked.set(thanked.get() + 1);
  }

  async function checkOrderInBackground(orderId: string, provider: PaymentProvider) {
    if (followed.has(orderId)) return;
    followed.add(orderId);
    const until = clock.now() + MAX_BACKGROUND_CHECK_MS;
    for (let wait = ASK_MS; clock.now() < until; wait = Math.min(wait * 1.5, LONGEST_PAUSE_MS)) {
      const order = await loadOrderOrNull(orderId, provider);
      if (order && order.status !== 'pending') {
        await end(orderId, provider, order, { isAwaited: false });
        break;
      }
      await pause(wait);
    }
    followed.delete(orderId);
  }

  async function finish(orderId: string, provider: PaymentProvider, { isLeft }: { isLeft: boolean }) {
    options.setLoading(true);
    const order = await askFor(isLeft ? 0 : TIMEOUT_MS[provider], orderId, provider);
    try {
      if (order && order.status !== 'pending') return await end(orderId, provider, order, { isAwaited: true });
    } finally {
      options.setLoading(false);
    }
    options.tell(isLeft || !order ? 'unsure' : 'processing', { provider });
    void checkOrderInBackground(orderId, provider);
  }

  return {
    checkout,
    thanked,
    open: (started: CheckoutInProgress) => checkout.set(started),

    /** The payment provider has redirected the user back. Data missing in the URL are taken from the open payment. */
    async returned({ orderId, status, provider }: CheckoutReturnParams) {
      const open = checkout.get();
      checkout.set(null);
      const id = orderId ?? open?.orderId;
      if (!id) return;
      const isLeft = status === 'CANCELLED' || status === 'EXPIRED';
      await finish(id, parsePaymentProvider(provider ?? open?.provider), { isLeft });
    },

    /** Called when the user has closed the payment window, whether they have paid or not. */
    async left() {
      const open = checkout.get();
      checkout.set(null);
      if (open) await finish(open.orderId, open.provider, { isLeft: true });
    },

    async resume(userId: string) {
      for (const [orderId, { provider }] of await options.openOrders(userId)) {
        if (orderId !== checkout.get()?.orderId) void checkOrderInBackground(orderId, provider);
      }
    },
  };
}

export type CreditPurchases = ReturnType<typeof createCreditPurchases>;
