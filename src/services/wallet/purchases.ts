import { type Clock, systemClock } from '@/helpers/flow/clock';
import { createObservable } from '@/helpers/flow/observable';
import { asApiError } from '@/helpers/net/apiTypes';
import { type CheckoutReturn, providerOf, type StartedCheckout } from '@/helpers/wallet/checkout';
import type { PendingOrder } from '@/helpers/wallet/pendingOrders';
import type { GatewayOrder, PaymentProvider } from '@/types/wallet';

/** The payment that is under way in a window of its own. */
export interface OpenCheckout extends StartedCheckout {
  /** How one pays there. */
  label: string;
}

export type Told =
  | 'success'
  | 'partial'
  | 'processing'
  /** Nobody has paid as far as is known; whoever has gets their credit all the same. */
  | 'unsure'
  | 'cancelled'
  | 'failed'
  /** There is no such payment of theirs. */
  | 'unknown';

interface Options {
  readOrder: (orderId: string, provider: PaymentProvider) => Promise<GatewayOrder>;
  claim: (orderId: string) => Promise<Partial<PendingOrder> | null>;
  openOrders: (userId: string) => Promise<[string, PendingOrder][]>;
  /** Says how an order ended, or how it stands. */
  tell: (what: Told, order: Finished) => void;
  /** The new balance is shown everywhere before anybody is thanked. */
  received: (order: Finished) => Promise<unknown>;
  setLoading: (on: boolean) => void;
  clock?: Clock;
}

export interface Finished extends Partial<PendingOrder> {
  provider: PaymentProvider;
  creditedAmount?: number;
}

const ASK_MS = 2000;
/** So long one waits behind the loading layer. The network of a cryptocurrency takes its time anyway. */
const TIMEOUT_MS = { 'revenue-monster': 60_000, paypal: 60_000, nowpayments: 10_000 };
/** From then on it is looked at now and then, while people do something else. */
const FOLLOWED_MS = 3600_000;
const LONGEST_PAUSE_MS = 30_000;

const REFUSED = [400, 403, 404];

function endingOf({ status }: GatewayOrder): Told {
  if (status === 'success' || status === 'partial' || status === 'unknown') return status;
  return status === 'cancelled' || status === 'expired' ? 'cancelled' : 'failed';
}

/**
 * Payments from the moment their window opens until they have ended. What comes of one is told once, whichever way people
 * come back from it: by the gateway, by closing the window, or by a reload.
 */
export function createPurchases({ clock = systemClock, ...options }: Options) {
  const checkout = createObservable<OpenCheckout | null>(null);
  /** Counts the purchases that people were thanked for. */
  const thanked = createObservable(0);
  const followed = new Set<string>();
  const pause = (ms: number) => new Promise<void>(resolve => void clock.set(resolve, ms));

  /** Null where nobody could be asked. An order that is somebody else's, or none at all, has no news for anybody. */
  const ask = (orderId: string, provider: PaymentProvider): Promise<GatewayOrder | null> =>
    options
      .readOrder(orderId, provider)
      .catch((error): GatewayOrder | null =>
        REFUSED.includes(asApiError(error).status ?? 0) ? { status: 'unknown' } : null,
      );

  async function askFor(ms: number, orderId: string, provider: PaymentProvider) {
    const until = clock.now() + ms;
    while (true) {
      const order = await ask(orderId, provider);
      if ((order && order.status !== 'pending') || clock.now() >= until) return order;
      await pause(ASK_MS);
    }
  }

  /** What has ended is told by whoever sees it first. Where nobody waits for it, that nobody has paid is no news. */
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

  /** Looks on without keeping anybody waiting. */
  async function follow(orderId: string, provider: PaymentProvider) {
    if (followed.has(orderId)) return;
    followed.add(orderId);
    const until = clock.now() + FOLLOWED_MS;
    for (let wait = ASK_MS; clock.now() < until; wait = Math.min(wait * 1.5, LONGEST_PAUSE_MS)) {
      const order = await ask(orderId, provider);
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
    void follow(orderId, provider);
  }

  return {
    checkout,
    thanked,
    open: (started: OpenCheckout) => checkout.set(started),

    /** The gateway has sent people back. What it does not say is known of the payment that is open. */
    async returned({ orderId, status, provider }: CheckoutReturn) {
      const open = checkout.get();
      checkout.set(null);
      const id = orderId ?? open?.orderId;
      if (!id) return;
      const isLeft = status === 'CANCELLED' || status === 'EXPIRED';
      await finish(id, providerOf(provider ?? open?.provider), { isLeft });
    },

    /** People have closed the window themselves, paid or not. */
    async left() {
      const open = checkout.get();
      checkout.set(null);
      if (open) await finish(open.orderId, open.provider, { isLeft: true });
    },

    /** After a reload, or in a new tab: goes on looking at whatever was begun. */
    async resume(userId: string) {
      for (const [orderId, { provider }] of await options.openOrders(userId)) {
        if (orderId !== checkout.get()?.orderId) void follow(orderId, provider);
      }
    },
  };
}

export type Purchases = ReturnType<typeof createPurchases>;
